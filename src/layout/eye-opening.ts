// The outlines of an eye, through which the iris is seen, and of its lid. They have the same form for all people.
import { type Point, points, smooth } from './curves.ts'

export type Box = [left: number, top: number, right: number, bottom: number]
/** Points inside a box, by their share of its width and height. */
export const inBox =
  ([l, t, r, b]: Box) =>
  (x: number, y: number): Point => [l + (r - l) * x, t + (b - t) * y]

/**
 * The edge of an upper lid that has come down by this share of the eye, from the outer corner to the nose. It is round until it is
 * shut: whoever has a flat one, at about half, looks haughty.
 */
export function lidEdge(box: Box, low: number): Point[] {
  const at = inBox(box)
  const arch = points('-0.05 0, 0.08 0.52, 0.31 0.92, 0.56 1, 0.83 0.7, 1.02 0.08')
  const corner = 0.64 - 0.14 * low
  return arch.map(([x, high]) => at(x, corner + (low - corner) * high))
}
/** What is seen of an eye below such a lid. */
export function underLid(box: Box, low: number): string {
  const at = inBox(box)
  return smooth([
    at(0.01, 0.55),
    ...lidEdge(box, low + 0.03).slice(1, -1),
    at(0.98, 0.56),
    at(0.8, 0.9),
    at(0.5, 1),
    at(0.2, 0.9),
  ])
}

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
