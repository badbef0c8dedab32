// Bunches of hair, ears and manes hang loosely: they come a little after what holds them, and swing back.
import type { Numbers } from './joints.ts'

type Way = (frame: number) => Numbers
const late = 3
/** It never swings further than this, however wild the ride. */
const widest = 35
const [turn, y] = [0, 2]

/** The way of a loose joint: so much further for each degree that its holders just turned, and for each unit that they sank. */
export function trailing(own: Way, holders: Way[], [turns, sinks]: [turns: number, sinks: number], last: number): Way {
  const sum = (frame: number, n: number) => holders.reduce((all, way) => all + way(frame)[n], 0)
  /** What ends as it began may go round and round. */
  const round = [turn, y].every((n) => Math.abs(sum(0, n) - sum(last, n)) < 0.01)
  return (frame) => {
    const before = frame >= late ? frame - late : round ? Math.max(0, frame - late + last) : 0
    const [turned, sank] = [turn, y].map((n) => sum(frame, n) - sum(before, n))
    const [angle, ...rest] = own(frame)
    return [angle + widest * Math.tanh((sinks * sank - turns * turned) / widest), ...rest]
  }
}
