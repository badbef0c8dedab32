// The ladle in her hand.
import type { Tool } from '../../library/hands.ts'
import type { Pose } from '../../library/rig.ts'
import type { Layer } from '../../stage/definition.ts'
import { does, fingers } from './figure.ts'

export const ladle = (until: number): Layer => ({
  show: 'spoon',
  ...fingers,
  scale: [-0.62, 0.62],
  middle: [31, -30],
  on: [0, until],
})
/** The middle of its scoop. */
const scoop: Tool['tip'] = [31.6, 42.2]
/** Its scoop is at a point, and it is turned so far. */
export const scoops = (x: number, y: number, turn: number, pose?: Pose): Pose =>
  does({ near: { tip: scoop, at: [x, y], turn, hand: turn - 45 } }, pose)
/** As she gets it and gives it back. */
export const upright: Pose = { grip: -40 }
