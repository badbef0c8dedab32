// Pomsy on her mat at the camp, and the puppy in her lap.
import { type Figure, type Joints, over } from '../../../library/rig.ts'
import type { Place } from '../../../stage/place.ts'
import { atCamp, type Face, sitting } from '../figure.ts'

export const inBlouse = (face?: Face): Figure => atCamp(false, face)
export const inJacket = (face?: Face): Figure => atCamp(true, face)

/** Where he lies in her lap. */
export const inLap: Place = { x: 7.6, y: 75.7, scale: [-0.772, 0.772] }
/** With the puppy before her, and her arm round him. */
export const withDog = (figure: Figure): Figure =>
  over({ ...figure, dog: { show: 'dognormal1pomsy', ...inLap } }, 'nearHand', 'nearForearm', 'nearUpperArm', 'dog')
/** Where she bends, and the puppy with her. */
export const seated: Joints = { ...sitting, held: { at: 'dog', moves: ['dog'] } }
