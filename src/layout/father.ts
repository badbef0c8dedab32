// The places of the father's parts in his poses. 0, 0 is the middle of his collar; the size is that at the camp.
import type { Place } from '../engine/place.ts'

type Joint = [x: number, y: number]
type Arm = { upper: Place; fore: Place; hand: Place }
type Pose = { head: Place; body: Place; right: Arm; left: Arm }

/**
 * The place of his seated clips in his state clip: so he fills the area where he is tapped, and is a little taller than the
 * mother.
 */
export const inWrapper = { x: 17, y: -4, scale: 1.05 } satisfies Place
/** In the units of the head, which turns about the neck at 0, 0: these parts move with it. */
export const inHead = { mouth: { x: -1.6, y: -8.2, scale: 0.84 }, eyes: { x: -3.2, y: -35, scale: 0.94 } } satisfies Record<
  string,
  Place
>

const length = { upper: 30, fore: 34.5 }
const round = (v: number) => +v.toFixed(3)
const reach = ([x, y]: Joint, [toX, toY]: Joint) => ({
  turn: +((Math.atan2(x - toX, toY - y) * 180) / Math.PI).toFixed(1),
  long: Math.hypot(toX - x, toY - y),
})

type Hang = { mirrored?: boolean /** The elbow in the forearm's part. */; elbowAt?: Joint }
/**
 * An arm by its joints. `bend` is the angle between hand and forearm, which looks shorter and thicker if it points at the
 * viewer.
 */
function arm(shoulder: Joint, elbow: Joint, wrist: Joint, bend = 0, { mirrored = false, elbowAt = [1, -41.3] }: Hang = {}): Arm {
  const upper = reach(shoulder, elbow)
  const fore = reach(elbow, wrist)
  const way = mirrored ? -1 : 1
  const far = fore.long / length.fore
  const thick = 0.38 * (1 + 0.25 * Math.max(0, 0.8 - far))
  return {
    upper: { x: shoulder[0], y: shoulder[1], turn: upper.turn, scale: [0.6, round((0.6 * upper.long) / length.upper)] },
    fore: { x: elbow[0], y: elbow[1], turn: fore.turn, scale: [round(thick * way), round(0.38 * far)], middle: elbowAt },
    hand: { x: wrist[0], y: wrist[1], turn: +(fore.turn + bend).toFixed(1), scale: [0.42 * way, 0.42] },
  }
}
const shoulder = { right: [23.5, 3.5], left: [-23, 4] } satisfies Record<string, Joint>
export const rightArm = (elbow: Joint, wrist: Joint, bend = 0) => arm(shoulder.right, elbow, wrist, bend)
export const leftArm = (elbow: Joint, wrist: Joint, bend = 0, elbowAt: Joint = [1, -42.3]) =>
  arm(shoulder.left, elbow, wrist, bend, { mirrored: true, elbowAt })

export const body: Place = { x: 0, y: 60, scale: 0.68 }
const head = (y: number, turn = 0, x = 0): Place => ({ x, y, scale: 1.01, turn })
const resting = { body, right: rightArm([35, 31], [33.5, 62], -12), left: leftArm([-35, 31], [-34.5, 62], 12) }
/** The game begins with `normal`, `read` or `phone`, and moves him itself. The other poses are only for the scenes in art. */
export const pose = {
  normal: { ...resting, head: head(-22) },
  laugh: { ...resting, head: head(-23, 5, 0.6) },
  tense: { ...resting, head: head(-21.4, -2) },
  read: { body, head: head(-21, 3), right: rightArm([45, 33], [33, 23], 26), left: leftArm([-45, 33], [-32, 23], -30) },
  phone: { ...resting, head: head(-22, 4), right: rightArm([46.5, 16], [43.4, -15], 6) },
  juice: { ...resting, head: head(-22, 2), right: rightArm([41, 33], [19.5, 11], 28) },
  soup: {
    body,
    head: head(-21, -3),
    right: rightArm([39, 35], [20, 43], 16),
    left: leftArm([-41, 31], [-25.5, 3.5], -6, [0, -41.3]),
  },
  fire: { body, head: head(-20, 4, 1), right: rightArm([42, 28], [28, 40]), left: leftArm([-42, 28], [-26, 41]) },
  talk: { ...resting, head: head(-23, -4), left: leftArm([-42, 29], [-46, -3]) },
} satisfies Record<string, Pose>
export const lap: Place = { x: 0, y: 57 }

/**
 * What he holds: the book; the phone at his ear; and in the scenes in art the glass, whose straw reaches his mouth, the bowl in
 * front of him and the spoon at his mouth, and the two flints.
 */
export const held = {
  book: { x: 0, y: 27, scale: 0.52 },
  phone: { x: 40, y: -37, turn: 6 },
  glass: { x: 8.5, y: -7, turn: 2 },
  bowl: { x: 2, y: 46 },
  spoon: { x: -14, y: -19.5, turn: 176 },
  leftStone: { x: -9, y: 48, turn: -8 },
  rightStone: { x: 12, y: 46, turn: 10 },
} satisfies Record<string, Place>
