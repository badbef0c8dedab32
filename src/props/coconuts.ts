// The coconuts in the village: full until somebody has drunk from them, and then empty.
import { homing } from '../animation/toss.ts'
import type { Definition, Frames, Layer } from '../engine/clips/definition.ts'
import { partOf } from '../layout/painted-parts.ts'
import { painted } from '../layout/picture-names.ts'

/** Lies over a full coconut, and shows that it is empty. */
const hollow = (coconut: string): Layer => ({ ...partOf(coconut)!.layers[0], show: 'drunkCoconut' })
/** A coconut in somebody's hand, which gets empty between these frames of the clip. It may be seen only `on` some. */
export const emptied = (coconut: string, from: number, to: number, on?: Frames): Layer[] => [
  { ...hollow(coconut), on, alpha: 0, keys: { [from]: {}, [to]: { alpha: 1 } } },
  { show: coconut, on },
]

const full: Layer[] = [{ show: 'coconutdrink' }, { show: painted.flatShadow, y: 17, scale: 0.6 }]
const empty = [hollow('coconutdrink'), ...full]
const drinkers: Record<string, string> = { coco1: 'eatpomsy', coco2: 'eatdad', coco3: 'eatboy' }
/** On the table. Pomsy's flies back from the edge of the table, over her bowl; the other two put theirs down. */
export const coconut: Definition = {
  labels: { full: 0, empty: 1, flies: 2 },
  scripts: {
    0(clip, story) {
      const name = clip.holder?.layer?.name ?? ''
      const drunk = story.find(drinkers[name])?.label === 'drink'
      clip.goto(!drunk ? 'full' : name === 'coco1' ? 'flies' : 'empty')
    },
  },
  layers: [
    { show: { layers: full }, on: 0 },
    { show: { layers: empty }, on: 1 },
    { show: homing(empty, { x: -46, y: -58 }, 6, () => true), on: 2 },
  ],
}
