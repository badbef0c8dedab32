// Somebody says a line: a bubble grows beside the mouth, stays while it moves, and shrinks again.
import type { Key, Layer } from '../engine/definition.ts'
import { type Bubble, frameOf, type LineOf } from '../lines.ts'
import { byFrame } from './frames.ts'

type Spot = { x: number; y: number; scale: number }
type Line = {
  [Speaker in Bubble]: {
    bubble: Speaker
    line: LineOf<Speaker>
    /** Another line takes its place while the bubble is full. */
    later?: Record<number, LineOf<Speaker>>
  }
}[Bubble]
type Frames = {
  /** The frames on which the bubble begins to grow, is full, begins to shrink and is gone. */
  frames: [grows: number, full: number, shrinks: number, gone: number]
}
/** What is said, and where. The clip that shows it may know better when it comes and goes. */
export type Words = Line &
  Partial<Frames> & {
    /** Small at the mouth, and in full size beside the head. */
    from: Spot
    to: Spot
    /** For a clip that its holder turns round: the words read the right way again. */
    mirrored?: true
  }

/** Somebody's lines, all in the same bubble at the same place. */
export const voice =
  <Speaker extends Bubble>(bubble: Speaker, from: Spot, to: Spot, mirrored?: true) =>
  (line: LineOf<Speaker>) => ({ bubble, line, from, to, mirrored })

export function speech({ frames: [grows, full, shrinks, gone], ...words }: Words & Frames): Layer {
  const { bubble, line, from, to, later = {}, mirrored } = words
  const spot = ({ x, y, scale }: Spot): Key => ({ x, y, scale: mirrored ? [-scale, scale] : scale })
  return {
    show: bubble,
    frame: frameOf(bubble, line),
    deaf: true,
    shines: true,
    fades: true,
    ...spot(from),
    alpha: 0,
    on: [grows, gone],
    keys: {
      ...(grows > 0 ? { [grows]: { ...spot(from), alpha: 0 } } : {}),
      [full]: { ...spot(to), alpha: 1 },
      ...byFrame<string, Key>(later, (other) => ({ frame: frameOf(bubble, other) })),
      [shrinks]: { ...spot(to), alpha: 1 },
      [gone]: { ...spot(from), alpha: 0 },
    },
  }
}

/** A bubble that is there in full size from the beginning: for greetings that go round and round. */
export const greeting = <Speaker extends Bubble>(
  bubble: Speaker,
  line: LineOf<Speaker>,
  { x, y, scale }: Spot,
  mirrored?: true,
): Layer => ({
  show: bubble,
  frame: frameOf(bubble, line),
  deaf: true,
  shines: true,
  fades: true,
  x,
  y,
  scale: mirrored ? [-scale, scale] : scale,
})
