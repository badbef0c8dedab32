// Her laughing mouth from the front.
import { fill, oval, points, soft, stroke, swelling, together, within } from '../../kit/brush.ts'
import { palette } from '../../kit/palette.ts'
import { both, even } from './head.ts'

const lip = '#a5443b'
const laugh = even(points('0 -12.5, -20 -14, -31 -18.5, -32 -16, -26 0, -13 11.5, 0 14'))
export const mouth = together(
  fill(laugh, palette.mouth),
  within(
    laugh,
    fill(oval(0, 14, 17, 10), palette.tongue),
    soft(oval(-3, 8, 9, 2.4), '#ffc2b8', 1, 0.7),
    fill(even(points('0 -14, -24 -16, -28 -14, -22 -6.5, 0 -4.5')), '#fffdf6'),
  ),
  stroke(laugh, lip, 2.3),
  both(swelling(points('-36 -20, -32.4 -19, -30 -15'), '#c26a4c', 2.2, 0.9)),
  soft(oval(0, 18.5, 8, 1.8), '#e98f79', 1.2, 0.7),
)
/** Her closed mouth while she sleeps. */
export const smile = together(
  swelling(points('-17 -6, -9 1.5, 0 3.5, 9 1.5, 17 -6'), lip, 3.4),
  soft(oval(0, 9, 7, 1.8), '#e98f79', 1.2, 0.7),
)
