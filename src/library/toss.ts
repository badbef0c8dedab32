// What somebody no longer needs flies in an arc from the hand to its place, and doesn't just vanish.
import type { Layer } from '../stage/definition.ts'
import type { Place } from '../stage/place.ts'

/** Up from one place, over the higher of the two, and down to the other. */
export const arc = ({ x = 0, y = 0 }: Place, to: Place, high: number): string =>
  `M${x} ${y}Q${(x + to.x!) / 2} ${Math.min(y, to.y!) - high} ${to.x} ${to.y}`

/** Leaves the hand on one frame. On the other the thing itself has to lie there. */
export const tossed = (show: Layer['show'], [off, down]: [number, number], from: Place, to: Place, high: number): Layer => ({
  show,
  ...from,
  on: [off, down - 1],
  keys: { [off]: {}, [down]: { turn: 0, ...to, along: arc(from, to, high) } },
})
