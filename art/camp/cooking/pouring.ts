// What is poured: a stream, and drops.
import { type Art, fill, form, oval, points, smooth, stroke, together } from '../../kit/brush.ts'
import { gradientFill } from '../../kit/gradients.ts'
import { shine } from '../brushes.ts'

const drop = (x: number, y: number, r: number, colour: string): Art =>
  together(
    form(
      smooth([
        [x, y - r * 1.7],
        [x + r * 0.8, y - r * 0.2],
        [x + r * 0.72, y + r * 0.7],
        [x, y + r],
        [x - r * 0.72, y + r * 0.7],
        [x - r * 0.8, y - r * 0.2],
      ]),
      colour,
      { size: r * 1.8, line: 0.9 },
    ),
    fill(oval(x - r * 0.3, y, r * 0.2, r * 0.32), '#fff8dc', 0.9),
  )
export const drops: Art = together(
  drop(12, 13, 6.4, '#ffa63f'),
  drop(9, 33, 5, '#ff8a3d'),
  drop(14, 51, 7, '#ffb24c'),
  drop(9, 71, 4.4, '#79b54a'),
  drop(13, 90, 7.4, '#ffa63f'),
)
const streamShape = smooth(points('7 5, 13 3, 19 5, 20 26, 18 50, 22 72, 13 77, 4 72, 8 50, 6 26'))
export const stream: Art = together(
  gradientFill(streamShape, ['#c3f1f7', '#7fd0e8', '#a8e6f2']),
  stroke(streamShape, '#3f8fb0', 1.1, 0.7),
  shine(points('10 6, 9.5 34, 11 66'), 2.6, 0.9),
  shine(points('16 14, 15.4 40, 17.4 66'), 1.5, 0.7),
)
