// What dresses the scenes: the night that lies over them, shadows, seats, and walls of leaves.
import type { Clips } from '../library/clips.ts'
import type { Definition, Filter, Layer } from '../stage/definition.ts'

const night: Definition = {
  scripts: {
    0: (clip) => {
      clip.stop()
      clip.deaf = true
    },
  },
  layers: [
    {
      show: [
        {
          outline: 'M-400 -240H400V240H-400Z',
          fill: {
            radial: [0, 0, 0, 0, 0, 369.3],
            stops: [
              [0.145, 'rgba(51,51,153,0.349)'],
              [1, 'rgba(0,0,0,0.459)'],
            ],
          },
        },
      ],
    },
  ],
}

const leaf = (x: number, show = 'bananaleaves23'): Layer => ({ show, x, scale: [-1.2, 1.472] })
const across = (y: number, show: string): Layer => ({ show, y, scale: [1.2, 1.7], turn: 90 })
const screen: Layer[] = [
  across(-39.2, 'bananaleaves23copy1'),
  ...[55.4, 39.3, 14.9].map((x) => leaf(x)),
  leaf(-4.8, 'bananaleaves23copy1'),
  ...[-35.4, -59.9].map((x) => leaf(x)),
  across(46.4, 'bananaleaves23'),
]

/** Leaves that have dried. */
const dry: Filter = { times: [0.57, 0.57, 0.57, 1], plus: [29.67, 20.64, 14.19, 0] }
const wall: Layer[] = [
  { show: 'Woodenpiller', x: -6, y: -92, scale: [1, 2.15], turn: 97 },
  ...[112, 66, 20, -26, -72, -118].map((x): Layer => ({ show: 'bananaleaves23', x, y: 12, scale: -2.115, filter: dry })),
  ...[-62, 88].map((y): Layer => ({ show: 'bananaleaves23', y, scale: [1.9, 2.9], turn: 90, filter: dry })),
  { show: 'Woodenpiller', x: 146, y: 10, scale: [1, 1.45], turn: 13.5 },
]

export const scenery: Clips = {
  nightpatch: night,
  shad: {
    layers: [
      { show: [{ outline: 'M-72 14Q-64 -22 -6 -24H60Q74 -20 70 -12Q58 22 2 24H-60Q-74 22 -72 14Z', fill: 'rgba(0,0,0,0.302)' }] },
    ],
  },
  woodenlog454545: {
    layers: [
      { show: '_241', x: -62, y: -55, scale: 0.67 },
      { show: 'shadows', x: 4.1, y: 35.5, scale: [0.906, 1.337] },
    ],
  },
  /** Is touched as one thing, whichever leaf is touched. */
  walls: {
    scripts: {
      0: (clip) => {
        clip.stop()
        clip.whole = true
      },
    },
    layers: screen,
  },
  wallb: { layers: wall },
}
