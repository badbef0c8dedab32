// Pomsy on her mat at the camp, and the puppy in her lap.
import { type Figure, type Joints, over, type Pose } from '../../../library/rig.ts'
import { dogInLap, pomsyOnMat, seenFrom } from '../../../props/places.ts'
import { handOf } from '../arms.ts'
import { atCamp, type Face, sitting } from '../figure.ts'
import { at } from './wrapper.ts'

export const inBlouse = (face?: Face): Figure => atCamp(false, face)
export const inJacket = (face?: Face): Figure => atCamp(true, face)

const lap = seenFrom(dogInLap, pomsyOnMat, at)
/** With the puppy in her lap, and her arm round him. */
export const withDog = (figure: Figure): Figure =>
  over({ ...figure, inLap: { show: 'dognormal1pomsy', ...lap } }, 'nearHand', 'nearForearm', 'nearUpperArm', 'inLap')
/** Where she bends, and with her what is in her lap or in her near hand. */
export const seated: Joints = {
  ...sitting,
  held: { at: 'inLap', moves: ['inLap'] },
  grip: { at: 'inHand', moves: ['inHand'] },
  nearWrist: { at: 'nearHand', moves: ['nearHand', 'grip'] },
}
const body = inJacket()
export const nearHand = handOf(body, 'near', { elbow: [1, 3], wrist: [0, 0], side: 66 })
export const farHand = handOf(body, 'far', { elbow: [0, 0], wrist: [0, 0], side: -30 })

/** Between her fingers while her hand rests. */
export const fingers = { x: 15, y: 109 }
const turned = ([x, y]: [x: number, y: number], degrees: number): [x: number, y: number] => {
  const [cos, sin] = [Math.cos((degrees * Math.PI) / 180), Math.sin((degrees * Math.PI) / 180)]
  return [x * cos - y * sin, x * sin + y * cos]
}
/**
 * Her near hand brings the tip of what it holds somewhere, the thing and the hand turned so far. Where the tip is while the
 * thing isn't turned is told from her fingers.
 */
export const bringing =
  (tip: [x: number, y: number]) =>
  (x: number, y: number, turn: number, hand: number): Pose => {
    const [tipX, tipY] = turned(tip, turn)
    const [fingersX, fingersY] = turned([fingers.x - body.nearHand.x!, fingers.y - body.nearHand.y!], hand)
    return { ...nearHand(x - tipX - fingersX, y - tipY - fingersY, hand), grip: turn - hand }
  }
