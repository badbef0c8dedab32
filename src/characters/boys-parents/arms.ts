// The arms of the boy's parents. Left and right are those of the picture; the right arm is mirrored.
import { turning } from '../../animation/inverse-kinematics.ts'
import { type Figure, type Pose, part } from '../../animation/rig.ts'
import { inside, type Place } from '../../engine/place.ts'
import { type Arm, long, reach } from '../../layout/boys-parents.ts'
import { seenFrom } from '../../layout/level-places.ts'

export type Side = 'left' | 'right'
export type Arms = Partial<Record<Side, Arm>>
export type Parts = { upper: keyof typeof long; fore: keyof typeof long; hand: string }

export function mirrored({ x = 0, turn = 0, scale = 1, ...place }: Place): Place {
  const [sx, sy] = typeof scale === 'number' ? [scale, scale] : scale
  return { ...place, x: -x, turn: -turn, scale: [-sx, sy] }
}
/** An arm at rest. */
export function restingArm(side: Side, { upper, fore, hand }: Parts, shoulder: Place, rests: Arm): Figure {
  const at = reach(shoulder, rests, long[upper], long[fore])
  const own = (place: Place) => (side === 'right' ? mirrored(place) : place)
  return {
    [`${side}Hand`]: part(hand, own(at.hand), rests.hand ?? 0),
    [`${side}Forearm`]: part(fore, own(at.fore)),
    [`${side}UpperArm`]: part(upper, own(at.upper)),
  }
}

/** The pose that brings the arms from rest to another position. */
export const bending =
  (rests: Arm) =>
  ({ left, right }: Arms): Pose => ({
    ...(left ? turning('left', rests, left) : {}),
    ...(right ? turning('right', rests, right, true) : {}),
  })

/** The place of a thing in the hand at rest, so that it is at `at` when the arm is held like `held`. */
export function inHand({ upper, fore }: Parts, shoulder: Place, rests: Arm, held: Arm, at: Place): Place {
  const handOf = (pose: Arm) => reach(shoulder, pose, long[upper], long[fore]).hand
  return inside(handOf(rests), seenFrom(at, handOf(held)))
}
