// The way back to where somebody or something was seen: a share of it is left as long as he isn't in his new place.
import type { Clip } from './clip.ts'
import { inverse, type Matrix, nextTo, outward, sizeOf, times, turnOf, write } from './place.ts'
import { Sight, type Way } from './sight.ts'

/** Nobody flies faster, or grows faster, than one can follow: so far in a tick, and so many ticks to be almost three times as large. */
const [shortest, far, larger] = [5, 30, 20]

export class WayBack {
  readonly ticks: number
  private readonly way: Way
  private readonly began: Matrix

  constructor(
    private readonly clip: Clip,
    seen: Sight,
    /** It moves with the finger, and the way with it. */
    private readonly inHand = false,
  ) {
    const now = new Sight(clip)
    this.way = now.wayTo(seen)
    this.began = now.matrix
    const { x, y, scale } = this.way
    this.ticks = Math.ceil(Math.max(shortest, Math.hypot(x, y) / far, larger * Math.abs(Math.log(scale))))
  }

  /** What this share of the way does to all that the clip shows, in its own units. */
  share(rest: number): Matrix {
    const { x, y, scale, turn, middle } = this.way
    const here = this.clip.matrixIn()
    // Whoever has it now may have moved it since: where it was seen stays the same.
    const began = this.inHand ? here : this.began
    const [from, at] = [began, here].map((matrix) => outward(matrix, middle.x, middle.y))
    const size = ((scale * sizeOf(began)) / sizeOf(here)) ** rest
    const angle = nextTo(0, turn + turnOf(began) - turnOf(here)) * rest
    const [toX, toY] = [at.x + (from.x + x - at.x) * rest, at.y + (from.y + y - at.y) * rest]
    const there = write([1, 0, 0, 1, 0, 0], [toX, toY, size, size, angle, angle, at.x, at.y])
    return times(inverse(here), times(there, here))
  }
}
