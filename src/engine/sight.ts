// How a figure or thing looked at some moment, so that it can be recognised in another clip and continue from there.
import { boxOf } from './bounds.ts'
import type { Clip } from './clip.ts'
import type { Drawing } from './definition.ts'
import { Drawn, Picture } from './graphics.ts'
import type { Node } from './node.ts'
import { inward, isMirrored, type Matrix, nextTo, outward, type Point, sizeOf, times, turnOf } from './place.ts'

/** A picture on the stage; `long` is the side of a square with the same area. */
type Mark = { id: string | Drawing; matrix: Matrix; middle: Point; long: number }

function marksIn(thing: Node, matrix: Matrix): Mark[] {
  if (!(thing instanceof Picture || thing instanceof Drawn)) {
    const seen = thing.things.filter((inner) => inner?.shown && inner.visible && !inner.layer?.grounded) as Node[]
    return seen.flatMap((inner) => marksIn(inner, times(matrix, inner.matrix)))
  }
  const box = boxOf(thing)
  if (!box) return []
  const [left, top, right, bottom] = box
  const long = sizeOf(matrix) * Math.sqrt((right - left) * (bottom - top))
  const middle = outward(matrix, (left + right) / 2, (top + bottom) / 2)
  return [{ id: thing instanceof Picture ? thing.id : thing.drawing, matrix, middle, long }]
}
/** A figure is recognised by the clips of its parts. */
const looks = ({ tracks }: Clip) => tracks.flatMap(({ layer: { part, grounded, show } }) => (part && !grounded ? [show] : []))

/** The difference between two sights: distance on the stage, factor of size, and turn about its middle. */
export type Way = Point & { scale: number; turn: number; middle: Point }

export class Sight {
  readonly matrix: Matrix
  /** The largest first. */
  readonly marks: Mark[]

  constructor(readonly clip: Clip) {
    this.matrix = clip.matrixIn()
    this.marks = marksIn(clip, this.matrix).sort((one, other) => Math.round(other.long) - Math.round(one.long))
  }

  /** Mirrors it about its middle, in its own units. */
  get otherSide(): Matrix {
    const [mark] = this.marks
    const middle = mark ? inward(this.matrix, mark.middle.x, mark.middle.y).x : 0
    return [-1, 0, 0, 1, 2 * middle, 0]
  }
  /** Whether a clip shows the same figure or thing. */
  isOf(clip: Clip): boolean {
    if (this.clip.isFigure !== clip.isFigure) return false
    if (!clip.isFigure) return !!this.marks.length && new Sight(clip).marks[0]?.id === this.marks[0].id
    const seen = looks(this.clip)
    return looks(clip).some((show) => seen.includes(show))
  }

  wayTo(other: Sight): Way {
    const theirs = other.marks.find(({ id }) => this.marks.some((mine) => mine.id === id)) ?? other.marks[0]
    const mine = this.marks.find(({ id }) => id === theirs?.id) ?? this.marks[0]
    if (!theirs || !mine) return { x: 0, y: 0, scale: 1, turn: 0, middle: { x: 0, y: 0 } }
    // A face may be tilted, but a figure as a whole is upright.
    const turns = !this.clip.isFigure && isMirrored(theirs.matrix) === isMirrored(mine.matrix)
    return {
      x: theirs.middle.x - mine.middle.x,
      y: theirs.middle.y - mine.middle.y,
      scale: theirs.long / mine.long,
      turn: turns ? nextTo(0, turnOf(theirs.matrix) - turnOf(mine.matrix)) : 0,
      middle: inward(this.matrix, mine.middle.x, mine.middle.y),
    }
  }
}
