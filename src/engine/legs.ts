// Whoever is put on a seat has other legs there than when he stands. On his way the old ones are drawn in at his hips, and the
// new ones come out.
import { boxOf } from './bounds.ts'
import type { Countdown } from './countdown.ts'
import type { Blend, Node } from './node.ts'
import { type Matrix, multiply, type Numbers, outward, type Point, still, times, write } from './place.ts'

/** Where the highest leg begins. */
function hipsOf(legs: Node[], matrixOf: (leg: Node) => Matrix): Point {
  const tops = legs.map((leg) => {
    const [left, top, right] = boxOf(leg) ?? [0, 0, 0]
    return outward(matrixOf(leg), (left + right) / 2, top)
  })
  return tops.reduce((highest, top) => (top.y < highest.y ? top : highest))
}

export class Leg implements Blend {
  private readonly size: Numbers
  private readonly smaller = still()
  private readonly now = still()

  constructor(
    readonly thing: Node,
    private readonly countdown: Countdown,
    { x, y }: Point,
    /** An old one: how it lay in the figure. */
    private readonly was?: Matrix,
  ) {
    this.size = [x, y, 1, 1, 0, 0, x, y]
  }
  get over(): boolean {
    return this.countdown.over
  }
  seen(): Matrix {
    const { thing, countdown, size, was } = this
    const left = countdown.left()
    const share = was ? left : Math.max(0.1, 1 - left)
    // Crossed legs are wider than the trunk: if they only became lower, they would be a bar through the hips.
    size[2] = thing.layer?.legs === 'sitting' ? share : 1
    size[3] = share
    return multiply(this.now, write(this.smaller, size), was ?? thing.placed)
  }
}

/** Of the parts that a figure has lost and got. Returns the old legs, which are still seen for a moment, the lowest first. */
export function changeLegs(gone: Node[], fresh: Node[], between: Matrix, countdown: Countdown): Leg[] {
  const [old, now] = [gone, fresh].map((parts) => parts.filter(({ layer }) => layer?.legs).reverse())
  const was = (leg: Node) => times(between, leg.matrix)
  for (const leg of now)
    leg.blend = new Leg(
      leg,
      countdown,
      hipsOf(now, ({ placed }) => placed),
    )
  return old.map((leg) => new Leg(leg, countdown, hipsOf(old, was), was(leg)))
}
