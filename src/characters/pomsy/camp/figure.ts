// Poses of Pomsy on her mat at the camp, also with the puppy in her lap.
import type { Hand, Tool } from '../../../animation/inverse-kinematics.ts'
import { type Figure, over, type Pose } from '../../../animation/rig.ts'
import { dogInLap, pomsyOnMat, seenFrom } from '../../../layout/level-places.ts'
import { atCamp, type Face } from '../figure.ts'
import { handsOf } from '../sitting.ts'
import { at } from './states.ts'

export const inBlouse = (face?: Face): Figure => atCamp(false, face)
export const inJacket = (face?: Face): Figure => atCamp(true, face)

const lap = seenFrom(dogInLap, pomsyOnMat, at)
/** With the puppy in her lap, and her arm round him. */
export const withDog = (figure: Figure): Figure =>
  over({ ...figure, inLap: { show: 'dognormal1pomsy', ...lap } }, 'nearHand', 'nearForearm', 'nearUpperArm', 'inLap')

export const does = handsOf(inJacket())
export const nearHand = (...hand: Hand): Pose => does({ near: hand })
export const farHand = (...hand: Hand): Pose => does({ far: hand })
/** Her near hand brings the tip of what it holds to a point; the thing and the hand have these angles. */
export const bringing =
  (tip: Tool['tip']) =>
  (x: number, y: number, turn: number, hand: number): Pose =>
    does({ near: { tip, at: [x, y], turn, hand } })
