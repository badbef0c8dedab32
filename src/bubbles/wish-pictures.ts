// What can be seen in a thought bubble: for every wish a picture in the middle of the cloud.
import type { Definition, Key, Layer } from '../engine/definition.ts'
import type { Wish } from '../story.ts'

const cloud = { show: 'hintshapecopy', x: 457.2, y: -151.2, scale: [-0.729, 0.729], middle: [-0.4, 0.4] } satisfies Layer
const middle = { x: 460, y: -168 }

/** A thing at its place around the middle, or several from the top down. */
export type Seen = Layer | Layer[]
/** Where a wish has its whole cloud elsewhere, looking to the other side. */
type Aside = Partial<Record<Wish, { x: number; y: number }>>

export function wishes(pictures: Partial<Record<Wish, Seen>>, aside: Aside = {}): Definition {
  const all = Object.entries(pictures) as [Wish, Seen][]
  const from = ({ x, y }: { x: number; y: number }, by = { x: 0, y: 0 }) => ({ x: x + by.x, y: y + by.y })
  const clouds = all.flatMap(([wish], i): [number, Key][] =>
    aside[wish]
      ? [
          [i + 1, { ...from(cloud, aside[wish]), scale: 0.729, jump: true }],
          [i + 2, { ...from(cloud), scale: cloud.scale, jump: true }],
        ]
      : [],
  )
  return {
    frames: all.length + 1,
    labels: { blank: 0, ...Object.fromEntries(all.map(([wish], i) => [wish, i + 1])) },
    scripts: { 0: (clip) => clip.stop() },
    layers: [
      ...all.map(
        ([wish, seen], i): Layer => ({ show: { layers: [seen].flat() }, once: true, ...from(middle, aside[wish]), on: i + 1 }),
      ),
      { ...cloud, keys: Object.fromEntries(clouds) },
    ],
  }
}
