// The outline of an open eye, through which the iris is seen. It has the same form for everybody.
import { type Point, smooth } from './curves.ts'

export type Box = [left: number, top: number, right: number, bottom: number]
/** Points inside a box, by their share of its width and height. */
export const inBox =
  ([l, t, r, b]: Box) =>
  (x: number, y: number): Point => [l + (r - l) * x, t + (b - t) * y]

/** Higher towards the nose, which is at the right, or at the left in a mirrored eye. */
export function opening(box: Box, mirrored = false): string {
  const at = inBox(box)
  const p = (x: number, y: number): Point => at(mirrored ? 1 - x : x, y)
  return smooth([
    p(0, 0.5),
    p(0.07, 0.22),
    p(0.27, 0.03),
    p(0.52, 0),
    p(0.78, 0.08),
    p(0.96, 0.34),
    p(0.98, 0.62),
    p(0.8, 0.9),
    p(0.5, 1),
    p(0.2, 0.9),
    p(0.04, 0.7),
  ])
}
