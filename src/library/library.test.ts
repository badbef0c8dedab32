import { expect, test } from 'vitest'
import type { Definition } from '../stage/definition.ts'
import { compiled, type Track } from '../stage/track.ts'
import { library } from './index.ts'
import { partNames } from './parts.ts'

/** What a clip asks for and nobody can give. */
const faultsIn = (clip: Definition): string[] => [
  ...Object.entries(clip.labels ?? {}).flatMap(([label, at]) =>
    at < compiled(clip).frames ? [] : `"${label}" lies beyond its end`,
  ),
  ...compiled(clip).tracks.flatMap(faultsOf),
]
function faultsOf({ layer: { show }, steps }: Track): string[] {
  if (Array.isArray(show)) return []
  const named = typeof show === 'string'
  const child = named ? library.clip(show) : show
  if (!child) return library.size(String(show)) ? [] : [`no ${show}`]
  const stands = steps.flatMap((step) => (step?.mode === 'still' && step.frame >= compiled(child).frames ? step.frame : []))
  const beyond = stands.map((frame) => `${named ? show : 'a clip'} has no frame ${frame}`)
  return named ? beyond : [...beyond, ...faultsIn(child)]
}

test('Whatever a clip shows exists', () => {
  const names = new Set([...library.names(), ...partNames])
  const faults = [...names].flatMap((name) => {
    const clip = library.clip(name)
    return [...new Set(clip ? faultsIn(clip) : ['nobody tells it'])].map((fault) => `${name}: ${fault}`)
  })
  expect(faults).toEqual([])
})
