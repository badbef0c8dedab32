// The light that twinkles on the title of the game.
import type { Clips } from '../animation/clips.ts'
import { each } from '../animation/frames.ts'
import type { Shape } from '../engine/definition.ts'
import { circle } from '../layout/circle.ts'

/** A star with four thin points. */
function star(reach: number, middle: number, alpha: number): Shape {
  const [r, m] = [reach, middle]
  const outline = `M0 ${-r}L${m} ${-m}L${r} 0L${m} ${m}L0 ${r}L${-m} ${m}L${-r} 0L${-m} ${-m}Z`
  return { outline, fill: `rgba(255,255,255,${alpha})` }
}

/** Where the letters shine, in the order in which the light wanders over them. */
const spots = [
  [122, 82],
  [423, 160],
  [236, 143],
  [258, 84],
  [114, 147],
]
/** The frames from one twinkle to the next, and how long each lasts. Between them the title is plain to read. */
const [apart, lasts] = [42, 22]

export const glint: Clips = {
  starring: {
    layers: [
      {
        show: [
          star(47, 3.4, 0.498),
          { outline: circle(0, 0, 17.2), line: 'rgba(255,255,255,0.6)', width: 0.7 },
          {
            outline: circle(0, 0, 10.3),
            fill: {
              radial: [0, 0, 0, 0, 0, 10.3],
              stops: [
                [0, 'rgba(255,255,255,1)'],
                [1, 'rgba(255,255,255,0)'],
              ],
            },
          },
          star(34, 2.2, 1),
        ],
      },
    ],
  },
  starwin: {
    frames: spots.length * apart,
    layers: [
      {
        show: 'starring',
        keys: each(spots, ([x, y], i) => ({
          [i * apart]: { x, y, scale: 0.01, turn: -30, jump: true },
          [i * apart + lasts / 2]: { scale: 0.6, turn: 0, ease: 1 },
          [i * apart + lasts]: { scale: 0.01, turn: 30, ease: -1 },
        })),
      },
    ],
  },
}
