// Somebody who was carried is put down: he comes out of the hand to his place, and isn't suddenly there.
import type { Clip } from './clip.ts'
import type { Point } from './place.ts'
import { lay } from './track.ts'

/** How much of the way is left on each tick. */
const left = [0.8, 0.52, 0.27, 0.09]
/** From at least so high above his place. */
const high = 14

const looks = ({ tracks }: Clip) => tracks.flatMap(({ layer: { part, grounded, show } }) => (part && !grounded ? [show] : []))
/** Whether two figures show the same person. */
export function alike(one: Clip, other: Clip): boolean {
  const seen = new Set(looks(one))
  return looks(other).some((show) => seen.has(show))
}

export class PutDown {
  private readonly way: Point

  constructor(
    private readonly figure: Clip,
    /** How the hand has him. */
    held: Clip,
    /** The tick in which he is first seen at his place. */
    private readonly first: number,
  ) {
    const middle = held.toStage(0, 0)
    const { x, y } = figure.toLocal(middle.x, middle.y)
    this.way = { x, y: Math.min(y, -high) }
    this.advance(first)
  }

  /** Tells whether he is still on his way. */
  advance(tick: number): boolean {
    const rest = left[tick - this.first] ?? 0
    const { things, tracks, frame } = this.figure
    tracks.forEach(({ layer: { part, grounded }, steps }, i) => {
      const [thing, step] = [things[i], steps[frame]]
      if (!part || grounded || !thing || !step) return
      lay(thing, step, frame)
      thing.x += this.way.x * rest
      thing.y += this.way.y * rest
    })
    return rest > 0
  }
}
