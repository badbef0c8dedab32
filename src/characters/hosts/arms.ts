// Arms of the boy's parents: both are put together and moved alike. Left and right are the picture's; the right one is mirrored.
import { type Arm, long, reach } from '../../../art/hosts/poses.ts'
import { bent } from '../../library/bent.ts'
import { type Figure, type Joints, limb, type Pose } from '../../library/rig.ts'
import { seenFrom } from '../../props/places.ts'
import type { Layer } from '../../stage/definition.ts'
import { inside, type Place } from '../../stage/place.ts'

export type Side = 'left' | 'right'
export type Arms = Partial<Record<Side, Arm>>
export type Parts = { upper: keyof typeof long; fore: keyof typeof long; hand: string }

export function mirrored({ x = 0, turn = 0, scale = 1, ...place }: Place): Place {
  const [sx, sy] = typeof scale === 'number' ? [scale, scale] : scale
  return { ...place, x: -x, turn: -turn, scale: [-sx, sy] }
}
/** The arm of a side, as it rests. */
export function arm(side: Side, { upper, fore, hand }: Parts, shoulder: Place, rests: Arm): Figure {
  const at = reach(shoulder, rests, long[upper], long[fore])
  const part = (show: string, place: Place, frame?: number): Layer => ({
    show,
    ...(side === 'right' ? mirrored(place) : place),
    frame,
  })
  return {
    [`${side}Hand`]: part(hand, at.hand, rests.hand ?? 0),
    [`${side}Forearm`]: part(fore, at.fore),
    [`${side}UpperArm`]: part(upper, at.upper),
  }
}

export const armJoints: Joints = Object.assign(
  {},
  ...(['left', 'right'] as const).map((side) =>
    limb([`${side}UpperArm`, `${side}Forearm`, `${side}Hand`], [`${side}Shoulder`, `${side}Elbow`, `${side}Wrist`]),
  ),
)
/** How the arms go from the way they rest to another one. */
export const bending =
  (rests: Arm) =>
  ({ left, right }: Arms): Pose => ({
    ...(left ? bent('left', rests, left) : {}),
    ...(right ? bent('right', rests, right, true) : {}),
  })

/** Where a thing lies while the left arm rests, so that the hand has it at a place when the arm is held like this. */
export function inHand({ upper, fore }: Parts, shoulder: Place, rests: Arm, held: Arm, at: Place): Place {
  const handOf = (pose: Arm) => reach(shoulder, pose, long[upper], long[fore]).hand
  return inside(handOf(rests), seenFrom(at, handOf(held)))
}
