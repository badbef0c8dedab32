// The way of a figure or thing from where it was last seen to its new place. PoseBlend lets the share of it that is left
// shrink to 0.
import type { Clip } from './clip.ts'
import { inverse, type Matrix, nextTo, outward, sizeOf, times, turnOf, write } from './place.ts'
import { Sight, type Way } from './sight.ts'

/** At least so many ticks; in each of them at most so many units farther, and so many units larger. */
const [shortest, far, larger] = [5, 30, 4]

export class WayBack {
  readonly ticks: number
  private readonly way: Way
  private readonly began: Matrix

  constructor(
    private readonly clip: Clip,
    seen: Sight,
    /** The player carries it, so the start of the way moves with the finger. */
    private readonly inHand = false,
  ) {
    const now = new Sight(clip)
    this.way = now.wayTo(seen)
    this.began = now.matrix
    const { x, y, grows } = this.way
    this.ticks = Math.ceil(Math.max(shortest, Math.hypot(x, y) / far, Math.abs(grows) / larger))
  }

  /** The matrix that puts the clip back by this share of the way, in its own units. */
  share(rest: number): Matrix {
    const { x, y, scale, turn, middle } = this.way
    const here = this.clip.matrixIn()
    // If its holder has moved meanwhile, the start of the way stays where it was on the stage.
    const began = this.inHand ? here : this.began
    const [from, at] = [began, here].map((matrix) => outward(matrix, middle.x, middle.y))
    const size = ((scale * sizeOf(began)) / sizeOf(here)) ** rest
    const angle = nextTo(0, turn + turnOf(began) - turnOf(here)) * rest
    const [toX, toY] = [at.x + (from.x + x - at.x) * rest, at.y + (from.y + y - at.y) * rest]
    const there = write([1, 0, 0, 1, 0, 0], [toX, toY, size, size, angle, angle, at.x, at.y])
    return times(inverse(here), times(there, here))
  }
}
