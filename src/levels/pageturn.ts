// One picture follows the other: for a moment the page has only one colour.
import type { Definition } from '../stage/definition.ts'

/** So long the colour comes, and so long it goes. */
const [comes, goes] = [12, 16]
/** It stays for a moment: who is on the next picture may set out while nobody looks. */
const covers = (at: number) => ({
  [at - comes]: { alpha: 0 },
  [at - 1]: { alpha: 1 },
  [at + 3]: { alpha: 1 },
  [at + goes]: { alpha: 0 },
})

/** On these frames, and from the last one on again and again after so many. */
export function pageTurn(fill: string, turns: number[], again: number): Definition {
  const end = Math.max(...turns) + goes
  return {
    frames: end + 1,
    scripts: { [end]: (clip) => clip.playFrom(end - again) },
    layers: [{ show: [{ outline: 'M0 0H800V480H0Z', fill }], alpha: 0, keys: Object.assign({}, ...turns.map(covers)) }],
  }
}
