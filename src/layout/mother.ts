// The poses of Pomsy's mother: the places of her parts.
import type { Place } from '../engine/place.ts'
import { type Box, underLid, opening as wide } from './eye-opening.ts'
import { at } from './parts.ts'

/** Replaces her mouth while she talks in the cold. */
export const chattering = at('_86', -20, -10.5, 0.4)

/** The parts of her eyes, with 0, 0 between them: the near one is at the left. */
export const eyes: Record<'near' | 'far', { drawing: Place; ball: Place; brow: Place; sadBrow: Place }> = {
  near: {
    drawing: { x: -17.4 },
    ball: { x: -15.9, y: 0.5 },
    brow: { x: -18.2, y: -15.4, scale: [0.58, 0.56], turn: -4 },
    sadBrow: { x: -18, y: -15 },
  },
  far: {
    drawing: { x: 17, scale: [-0.94, 1] },
    ball: { x: 17.6, y: 0.5, scale: [0.96, 1] },
    brow: { x: 17.8, y: -15.4, scale: [-0.55, 0.56], turn: 4 },
    sadBrow: { x: 17.2, y: -15, scale: [-0.94, 1] },
  },
}
/** The box of an open eye, in the units of its drawing. */
export const eyeBox: Box = [-9.4, -8.6, 9.6, 8.6]
/** How far her half-shut lids have come down. */
export const halfShut = 0.32
/** The outlines through which the eyeball is seen (put them at `eyes.*.drawing`); a shut eye has none. */
export const opening = {
  open: wide(eyeBox),
  half: underLid(eyeBox, halfShut),
}
/** How far the eyeballs move down when she looks down. */
export const lookDown = 3

type Joint = [number, number]
const turn = (from: Joint, to: Joint) => +((Math.atan2(from[0] - to[0], to[1] - from[1]) * 180) / Math.PI).toFixed(1)
type Arm = { upper: Place; fore: Place; hand: Place }
/** An arm by its joints; `bend` is the angle between hand and forearm. */
const arm = (shoulder: Joint, elbow: Joint, wrist: Joint, bend = 0, mirrored = false): Arm => ({
  upper: { x: shoulder[0], y: shoulder[1], turn: turn(shoulder, elbow) },
  fore: { x: elbow[0], y: elbow[1], turn: turn(elbow, wrist) },
  hand: {
    x: wrist[0],
    y: wrist[1],
    turn: turn(elbow, wrist) + bend,
    ...(mirrored ? { scale: [-1, 1] as [number, number] } : {}),
  },
})

export type Pose = { head: Place; body: Place; neck: Place; near: Arm; far: Arm }
/** In the units of the head, so they move with it. */
export const inHead = {
  hair: { x: 1, y: 4.5, scale: 0.665 },
  face: { scale: 0.54 },
  eyes: { x: 5.8, y: 4.4 },
  mouth: { x: 8.6, y: 22.6, scale: 0.46 },
} satisfies Record<string, Place>

export const seat = { folded: { x: 0, y: 72 }, flat: { x: 2, y: 90 } } satisfies Record<string, Place>

/** The end of a limb of this length that points from `from` towards `to`. */
const reach = (from: Joint, to: Joint, long: number): Joint => {
  const k = long / Math.hypot(to[0] - from[0], to[1] - from[1])
  return [+(from[0] + (to[0] - from[0]) * k).toFixed(1), +(from[1] + (to[1] - from[1]) * k).toFixed(1)]
}
const upperLength = 31.5
const foreLength = 31.5
const reaching = (shoulder: Joint, [elbow, wrist, bend]: [Joint, Joint, number?]): Arm => {
  const joint = reach(shoulder, elbow, upperLength)
  return arm(
    shoulder,
    joint,
    Math.hypot(wrist[0] - joint[0], wrist[1] - joint[1]) > foreLength ? reach(joint, wrist, foreLength) : wrist,
    bend,
  )
}
type Reach = {
  lean?: number
  nod?: number
  head?: Joint /** Her near shoulder goes along when she lifts that hand to her face. */
  lift?: Joint
  near?: [elbow: Joint, wrist: Joint, bend?: number]
  far?: [elbow: Joint, wrist: Joint, bend?: number]
}
const hips: Joint = [5, 76]
/**
 * A seated pose: she leans from her hips (degrees to the right), and her arms reach towards these elbows and wrists, as far
 * as they are long.
 */
function sitting({
  lean = 0,
  nod = lean,
  head: [dx, dy] = [0, 0],
  lift = [0, 0],
  near = [[-23, 46], [6, 62], -10],
  far = [[35, 45], [29, 61], 42],
}: Reach = {}): Pose {
  const a = (lean * Math.PI) / 180
  const swung = ([x, y]: Joint): Joint => [
    +(hips[0] + (x - hips[0]) * Math.cos(a) - (y - hips[1]) * Math.sin(a)).toFixed(1),
    +(hips[1] + (x - hips[0]) * Math.sin(a) + (y - hips[1]) * Math.cos(a)).toFixed(1),
  ]
  const at = (p: Joint, turn: number): Place => ({ x: swung(p)[0], y: swung(p)[1], ...(turn ? { turn } : {}) })
  const [x, y] = swung([7.5, -10])
  const b = (nod * Math.PI) / 180
  return {
    // The head turns about the neck, not about its own middle.
    head: {
      x: +(x + dx + 32 * Math.sin(b)).toFixed(1),
      y: +(y + dy - 32 * Math.cos(b)).toFixed(1),
      ...(nod ? { turn: nod } : {}),
    },
    neck: at([6, 0], lean),
    body: at([5, 4], lean),
    near: reaching(swung([-14 + lift[0], 16 + lift[1]]), near),
    far: reaching(swung([25, 15]), far),
  }
}
/**
 * The game begins with `seated`, and moves her itself (src/characters/mother). The other poses are only for the scenes in art:
 * if she holds a thing there, `near` (or `far`, for the bowl) is the hand that has it.
 */
export const pose = {
  seated: sitting(),
  pour: sitting({ lean: 9, nod: 12, near: [[-10, 46], [17, 58], -20], far: [[45, 47], [34, 62], 34] }),
  stir: sitting({ lean: 9, nod: 13, near: [[-12, 47], [11, 68], -24], far: [[45, 47], [33, 61], 34] }),
  talk: sitting({ nod: -4, near: [[-29, 43], [-36, 14], 14] }),
  ok: sitting({ nod: 4, lift: [3, -1], near: [[-41, 24], [-17, -2], -4] }),
  yawn: sitting({ nod: -5, lift: [6, -3], near: [[-38, 6], [-6, -9], -4] }),
  explain: sitting({ nod: 3, far: [[38, 42], [53, 17], -8] }),
  drink: sitting({ nod: -3, lift: [5, -2], near: [[-40, 14], [-8, -3], -10] }),
  eat: sitting({ nod: 3, lift: [3, -1], near: [[-40, 26], [-10, 9], -20], far: [[38, 42], [26, 54], 60] }),
  welcome: sitting({ lean: 11, nod: 7, near: [[4, 46], [34, 55], -10], far: [[50, 45], [43, 66], 14] }),
}

/** The standing figure: 0, 0 is her middle. */
export const standing: Pose & { legs: Place } = {
  head: { x: 3.5, y: -87 },
  neck: { x: 2, y: -45 },
  body: { x: 1, y: -41 },
  near: arm([-18, -29], [-28, 1], [-29, 31], 6),
  far: arm([21, -30], [32, 0], [33, 30], -6, true),
  legs: { x: 1, y: 60, scale: [1.26, 1.06] },
}
/** Where the whole figure is used elsewhere: as the portrait in a thought bubble, and behind the window of the plane. */
export const elsewhere = {
  bubble: { x: -4, scale: 0.52 },
  window: { x: 12.2, y: -1, scale: [-0.74, 0.74] },
} satisfies Record<string, Place>
