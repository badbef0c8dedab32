// What he holds, and how: the bananas, the lollipop, the bowl of honey.
import type { Tool } from '../../library/hands.ts'
import type { Pose } from '../../library/rig.ts'
import type { Layer } from '../../stage/definition.ts'
import { does } from './figure.ts'

/** The bunch lies here, turned so far; his hand comes along. */
export const bunch = (x: number, y: number, turn: number, hand: number): Tool => ({
  tip: [-10.2, -13.9],
  at: [x, y],
  turn: turn + 36.2,
  hand,
})
/** The bowl lies here on his open hand. */
export const bowl = (x: number, y: number): Tool => ({ tip: [-2, -15], at: [x, y], turn: 0, hand: -8 })
/** His bowl, as if he held it with his arm down. */
export const full: Layer = { show: 'flowerbowlcopy2', x: -57, y: 24.5, scale: [-0.34, 0.34], frame: 0 }

/** The lollipop is his now, and he shows it. */
export const showsCandy: Pose = does({ far: [-67.7, 9.6, 0] })
/** He leans forward and holds the bananas out; the lollipop he keeps to himself. */
export const offersBananas: Pose = does(
  { near: bunch(-74.4, -5, -60, 60), far: [-67, 31, -20] },
  { torso: -7, hips: { x: -3 }, head: 12, nearShoulder: { x: -9, y: 1 }, wag: -8 },
)
export const offersHoney: Pose = does(
  { far: bowl(-97.3, -9.8) },
  { torso: -7, hips: { x: -3 }, head: 12, farShoulder: { x: 2 }, wag: -8 },
)
