// The library: every clip and picture of the game by its name.
import type { Clips } from '../animation/clips.ts'
import { bubbles } from '../bubbles/index.ts'
import { characters } from '../characters/index.ts'
import type { Definition } from '../engine/definition.ts'
import type { Library } from '../engine/stage.ts'
import { partOf } from '../layout/painted-parts.ts'
import { levels } from '../levels/index.ts'
import { props } from '../props/index.ts'
import { screens } from '../screens/index.ts'
import { firstNames } from './aliases.ts'
import { sizeOf } from './pictures.ts'

const families: Clips[] = [...characters, ...props, ...bubbles, ...levels, ...screens]
const clips = new Map<string, Definition | (() => Definition)>()
for (const family of families) {
  for (const [name, definition] of Object.entries(family)) {
    if (clips.has(name)) throw new Error(`two clips are called ${name}`)
    clips.set(name, definition)
  }
}

export const library: Library & { names(): string[] } = {
  clip(name) {
    const known = clips.get(name)
    if (typeof known !== 'function' && known) return known
    const ready = known?.() ?? partOf(name)
    if (ready) clips.set(name, ready)
    const first = firstNames.get(name)
    return ready ?? (first ? library.clip(first) : undefined)
  },
  size: sizeOf,
  names: () => [...clips.keys()],
}
