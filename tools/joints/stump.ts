// Measures whether a bent limb sticks out past its elbow or knee.
import { degree, outward, type Point } from '../../src/engine/place.ts'
import { fine, type Mask, origin } from './mask.ts'

/** A tube with a round end: its start, direction, length and radius. */
type Tube = { from: Point; way: Point; length: number; half: number }
const minus = (a: Point, b: Point): Point => ({ x: a.x - b.x, y: a.y - b.y })
const dot = (a: Point, b: Point) => a.x * b.x + a.y * b.y
function jointOf({ node: { matrix, place } }: Mask): Point {
  const { x, y } = outward(matrix, place[6], place[7])
  return { x: x * fine + origin, y: y * fine + origin }
}

/** How far a point lies outside a tube. */
function beyond({ from, way, length, half }: Tube, point: Point): number {
  const off = minus(point, from)
  const along = Math.max(0, Math.min(length, dot(off, way)))
  return Math.hypot(off.x - way.x * along, off.y - way.y * along) - half
}
/** A part as a tube from its joint to the next one, as thick as it is after this share of its length. */
function tube(part: Mask, from: Point, to: Point, share: number): Tube {
  const off = minus(to, from)
  const length = Math.hypot(off.x, off.y) || 1
  const way = { x: off.x / length, y: off.y / length }
  const side = (sign: number) => {
    let n = 0
    const [x, y] = [from.x + off.x * share, from.y + off.y * share]
    while (n < 80 && part.covers(Math.round(x - way.y * sign * n), Math.round(y + way.x * sign * n))) n++
    return n
  }
  return { from, way, length, half: Math.max(side(1), side(-1)) }
}

/** `above` are the parts that cover the limb. */
export function stump(upper: Mask, lower: Mask, end: Mask | undefined, above: Mask[]) {
  const elbow = jointOf(lower)
  const first = tube(upper, jointOf(upper), elbow, 0.7)
  const second = tube(lower, elbow, end ? jointOf(end) : elbow, 0.45)
  const bend = Math.acos(Math.max(-1, Math.min(1, dot(first.way, second.way)))) / degree
  let [out, area] = [0, 0]
  const far = bend < 45 ? 0 : Math.round(3 * Math.max(first.half, second.half))
  for (let y = Math.round(elbow.y) - far; y < elbow.y + far; y++)
    for (let x = Math.round(elbow.x) - far; x < elbow.x + far; x++) {
      const off = minus({ x, y }, elbow)
      const sticksOut = (dot(off, first.way) > 0 && upper.covers(x, y)) || (dot(off, second.way) < 0 && lower.covers(x, y))
      const over = sticksOut ? Math.min(beyond(first, { x, y }), beyond(second, { x, y })) : 0
      if (over <= 2 || above.some((mask) => mask.covers(x, y))) continue
      area++
      out = Math.max(out, over)
    }
  return { out: out / fine, area: area / fine / fine, bend }
}
