// What can be seen in a thought bubble: for every wish a picture in the middle of the cloud.
import type { Definition, Layer } from '../stage/definition.ts'
import type { Wish } from '../story.ts'

const cloud: Layer = { show: 'hintshapecopy', x: 457.2, y: -151.2, scale: [-0.729, 0.729], middle: [-0.4, 0.4] }
const middle = { x: 460, y: -168 }

/** A thing at its place around the middle, or several from the top down. They don't move. */
export type Seen = Layer | Layer[]

export function wishes(pictures: Partial<Record<Wish, Seen>>): Definition {
  const all = Object.entries(pictures)
  return {
    labels: { blank: 0, ...Object.fromEntries(all.map(([wish], i) => [wish, i + 1])) },
    scripts: { 0: (clip) => clip.stop() },
    layers: [...all.map(([, seen], i): Layer => ({ show: { layers: [seen].flat() }, ...middle, on: i + 1, once: true })), cloud],
  }
}
