// The birds and butterflies beside the road.
import { type Art, fill, moved, oval, points, smooth, stroke, together } from '../../kit/brush.ts'
import { lighter } from '../../kit/colour.ts'
import { form } from '../shading.ts'

export function bird(x: number, y: number, s: number, colour: string, wing: string): Art {
  return moved(
    together(
      form(smooth(points('7 8, 11 34, 5 50, -1 36, -3 14')), wing, { size: 12, line: 1.2 }),
      form(smooth(points('-10 -6, -9 -18, 0 -23, 9 -16, 12 2, 5 20, -5 15, -11 4')), colour, { size: 22, line: 1.3 }),
      form(smooth(points('0 -5, 10 -4, 13 10, 8 27, 0 12')), wing, { size: 13, line: 1.2 }),
      stroke('M4 10q4 4 7 4M4 4q4 3 8 3', lighter(wing, 0.14), 1.6, 0.8),
      fill(oval(-4.4, -13, 5, 4.8), '#fff6e4'),
      fill(oval(-4.8, -12.8, 2.7, 3), '#3a2624'),
      fill(oval(-5.8, -14, 1), '#fff'),
      fill(oval(-1, -6.4, 2.6, 1.6), '#f2766b', 0.5),
      form(smooth(points('-9 -16, -17 -14, -16.4 -6, -12.4 -8, -9.4 -9')), '#f6b33e', { size: 8, line: 1.1 }),
      stroke('M-3 19v5M3 20v4', '#8a5a34', 2),
    ),
    x,
    y,
    0,
    s,
  )
}
export function butterfly(x: number, y: number, s: number, colour: string): Art {
  return moved(
    together(
      fill(oval(-6, -4, 6.4, 5.4) + oval(6, -5, 6.4, 5.4) + oval(-4.6, 4.4, 4.4, 4) + oval(4.6, 4, 4.4, 4), colour),
      fill(oval(-6.4, -4.4, 2.8, 2.2) + oval(6.4, -5.4, 2.8, 2.2), '#fff3d8'),
      stroke('M0 -6V6', '#5a3024', 2),
    ),
    x,
    y,
    -18,
    s,
  )
}
