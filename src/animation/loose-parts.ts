// Hair, ears and manes are loose: they follow the head with a delay, and swing back.
import type { Numbers } from './joints.ts'

type Way = (frame: number) => Numbers
const late = 3
/** The largest swing in degrees. */
const widest = 35
const [turn, y] = [0, 2]

/**
 * The movement of a loose joint: it swings for each degree that the joints above it have just turned, and for each unit that
 * they sank.
 */
export function trailing(own: Way, holders: Way[], [turns, sinks]: [turns: number, sinks: number], last: number): Way {
  const sum = (frame: number, n: number) => holders.reduce((all, way) => all + way(frame)[n], 0)
  /** Whether the clip ends in the pose in which it began, and so can be a loop. */
  const round = [turn, y].every((n) => Math.abs(sum(0, n) - sum(last, n)) < 0.01)
  return (frame) => {
    const before = frame >= late ? frame - late : round ? Math.max(0, frame - late + last) : 0
    const [turned, sank] = [turn, y].map((n) => sum(frame, n) - sum(before, n))
    const [angle, ...rest] = own(frame)
    return [angle + widest * Math.tanh((sinks * sank - turns * turned) / widest), ...rest]
  }
}
