// The tent's door: a flap that falls shut behind mother when she goes to bed.
import type { Clips } from '../animation/clips.ts'
import type { Layer, Mask } from '../engine/definition.ts'

const flap: Layer = { show: 'openani', y: -105, middle: [0, -105] }
const open = { scale: [1, 0.453] as [number, number], skew: [-74, 0] as [number, number] }
/** What can be seen of the inside while the flap is up. */
const inside: Mask = { outline: 'M-1 -102C12.6 -79.5 62.7 13 89 94C57.7 98 -60 98 -88 94C-62.5 13 -15 -79.5 -1 -102Z' }
/** So small that all of her is in the doorway, from head to foot. */
const goes = { x: 12, y: 4, scale: [-0.58, 0.58] as [number, number] }
const gone = { x: goes.x - 140, y: goes.y - 10, scale: [-0.52, 0.52] as [number, number] }
/** Sleepy steps: she sways from one foot to the other. */
const steps: Layer['keys'] = {
  7: { x: goes.x - 15, y: goes.y - 4, turn: -4 },
  9: { x: goes.x - 50, y: goes.y - 4, turn: 3 },
  11: { x: goes.x - 95, y: goes.y - 9, turn: -4 },
  13: { ...gone, turn: 0 },
}

export const door: Clips = {
  Mc_tentdoor: {
    frames: 3,
    scripts: { 0: (clip) => clip.stop(), 1: (clip) => clip.stop(), 2: (clip) => clip.stop() },
    layers: [
      { show: 'close', on: [0, 1] },
      { show: 'open', name: 'inmom', on: 2 },
    ],
  },
  /** She stands at the door, goes in, and it falls shut. */
  open: {
    frames: 18,
    scripts: { 0: (clip) => clip.stop(), 17: (clip) => clip.stop() },
    layers: [
      {
        show: 'pomssmom',
        x: 62,
        y: -6,
        scale: [-0.984, 0.984],
        on: [0, 4],
        keys: { 1: {}, 3: { x: 61, y: -2, scale: [-0.88, 0.88], turn: 3 }, 5: { ...goes, turn: 0 } },
      },
      { ...flap, ...open, keys: { 11: open, 17: { scale: 1, skew: [0, 0] } } },
      { show: 'pomssmom', ...goes, on: [5, 13], keys: steps, mask: inside },
    ],
  },
}
