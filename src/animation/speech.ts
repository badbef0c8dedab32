// Somebody says a line: a bubble grows beside the mouth, stays while it moves, and shrinks again.
import type { Key, Layer } from '../engine/definition.ts'
import { byFrame } from './frames.ts'

type Spot = { x: number; y: number; scale: number }
export type Speech = {
  /** The speaker's bubble and the line in it. */
  bubble: 'texbpomsy' | 'texbboy' | 'texbmom' | 'texbmomdcopy' | 'texboymom' | 'texboydad'
  line: number
  /** Small at the mouth, and in full size beside the head. */
  from: Spot
  to: Spot
  /** The frames on which it begins to grow, is full, begins to shrink and is gone. */
  frames: [grows: number, full: number, shrinks: number, gone: number]
  /** Another line takes its place while the bubble is full. */
  later?: Record<number, number>
  /** For a clip that its holder turns round: the words read the right way again. */
  mirrored?: true
}

/** A line, of which the clip that shows it may know better when it comes and goes. */
export type Words = Omit<Speech, 'frames'> & Partial<Pick<Speech, 'frames'>>

/** Somebody's lines, all in the same bubble at the same place. */
export const voice =
  (bubble: Speech['bubble'], from: Spot, to: Spot, mirrored?: true) =>
  (line: number): Words => ({ bubble, line, from, to, mirrored })

export function speech({ bubble, line, from, to, frames: [grows, full, shrinks, gone], later = {}, mirrored }: Speech): Layer {
  const spot = ({ x, y, scale }: Spot): Key => ({ x, y, scale: mirrored ? [-scale, scale] : scale })
  return {
    show: bubble,
    frame: line,
    deaf: true,
    shines: true,
    ...spot(from),
    alpha: 0,
    on: [grows, gone],
    keys: {
      ...(grows > 0 ? { [grows]: { ...spot(from), alpha: 0 } } : {}),
      [full]: { ...spot(to), alpha: 1 },
      ...byFrame(later, (frame) => ({ frame })),
      [shrinks]: { ...spot(to), alpha: 1 },
      [gone]: { ...spot(from), alpha: 0 },
    },
  }
}

/** A bubble that is there in full size from the beginning: for greetings that go round and round. */
export const greeting = (bubble: Speech['bubble'], line: number, { x, y, scale }: Spot, mirrored?: true): Layer => ({
  show: bubble,
  frame: line,
  deaf: true,
  shines: true,
  x,
  y,
  scale: mirrored ? [-scale, scale] : scale,
})
