import { expect, test } from 'vitest'
import type { Definition, Drawing } from '../stage/definition.ts'
import { type Compiled, compile, type Track } from '../stage/track.ts'
import { library } from './index.ts'
import { partNames } from './parts.ts'

const known = new Map<Definition, Compiled>()
const ready = (clip: Definition) => known.get(clip) ?? known.set(clip, compile(clip)).get(clip)!

/** What a clip asks for and nobody can give. */
const faultsIn = (clip: Definition): string[] => [
  ...Object.entries(clip.labels ?? {}).flatMap(([label, at]) =>
    at < ready(clip).frames ? [] : `"${label}" lies beyond its end`,
  ),
  ...ready(clip).tracks.flatMap(faultsOf),
]
function faultsOf({ layer: { show }, steps }: Track): string[] {
  if (Array.isArray(show)) {
    const pictures = (show as Drawing).flatMap(({ fill }) => (typeof fill === 'object' && 'picture' in fill ? fill.picture : []))
    return pictures.filter((id) => !library.size(id)).map((id) => `no picture ${id}`)
  }
  const named = typeof show === 'string'
  const child = named ? library.clip(show) : (show as Definition)
  if (!child) return library.size(show as string) ? [] : [`no ${show}`]
  const stands = steps.flatMap((step) => (step?.mode === 'still' && step.frame >= ready(child).frames ? step.frame : []))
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
