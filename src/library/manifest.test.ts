import { existsSync, readdirSync, readFileSync, statSync } from 'node:fs'
import { dirname, join } from 'node:path'
import { expect, test } from 'vitest'
import { manifest, properties, sound_manifest } from './manifest.ts'

const made = 'made'

test('Every picture and sound that the page loads is there', () => {
  const assets = [...properties.manifest, ...manifest, ...sound_manifest]
  expect(assets.filter(({ src }) => !existsSync(join(made, src)))).toEqual([])
  expect(properties.manifest.filter((asset) => !manifest.includes(asset)).map(({ id }) => id)).toEqual(['fb', 'utube'])
})

test('Pictures and sounds are small enough for a phone', () => {
  const sizes = ['packs', 'public'].flatMap((folder) =>
    readdirSync(join(made, folder)).map((name) => statSync(join(made, folder, name)).size),
  )
  expect(sizes.reduce((sum, size) => sum + size)).toBeLessThan(12e6)
})

test('The game contains no packages, and nothing of the painting programs', () => {
  const from = new Map([['src/main.ts', '']])
  const foreign: string[] = []
  for (const [file] of from) {
    if (!file.endsWith('.ts')) continue
    const imports = readFileSync(file, 'utf8').matchAll(
      /^(?:import|export) (?!type )[^;]*?from '([^']+)'|\bimport\('([^']+)'\)/gms,
    )
    for (const [, path = '', later = ''] of imports) {
      const next = path + later
      if (!next.startsWith('.')) foreign.push(`${next} in ${file}, which ${from.get(file)} needs`)
      else if (!from.has(join(dirname(file), next))) from.set(join(dirname(file), next), file)
    }
  }
  expect(foreign).toEqual([])
})
