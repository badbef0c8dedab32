// What goes on in her face during a clip: eyes that turn from one look to another, lips that talk.
import { byFrame } from '../../animation/frames.ts'
import { type Gaze, gaze } from '../../animation/gaze.ts'
import type { Figure } from '../../animation/rig.ts'
import { covering } from '../../engine/place.ts'
import { type Glances, seeing } from '../attention.ts'
import { blink } from './blink.ts'
import { type Look, pairs } from './eyes.ts'
import { lipsAt } from './face.ts'
import type { Face } from './figure.ts'

/**
 * Where she looks from which frame on. By itself a look blinks at its own pace; with a frame of the blink it goes on from
 * there with the clip: 3 to blink now, 10 to keep her eyes open.
 */
export type Looks = Record<number, Look | [look: Look, from: number]>

const eye = (looks: Looks, side: 0 | 1) =>
  gaze(byFrame(looks, (look): Gaze[number] => (typeof look === 'string' ? pairs[look][side] : [pairs[look[0]][side], look[1]])))

export const looking = (figure: Figure, looks: Looks): Figure => ({
  ...figure,
  leftEye: { ...figure.leftEye, frame: undefined, ...eye(looks, 0) },
  rightEye: { ...figure.rightEye, frame: undefined, ...eye(looks, 1) },
})

/** Her eyes follow what the player carries. */
export const toHand: Glances<Look> = { carriedLeft: 'beside', carriedRight: 'toMother', carriedBefore: 'down' }
/** In this outfit she turns her eyes to what she sees, as long as it is there. */
export const attentive =
  (wears: (face: Face) => Figure, own: Look = 'ahead', glances = toHand) =>
  (face: Face): Figure => {
    const figure = wears(face)
    const eye = (side: 0 | 1) => {
      const looks = Object.entries(glances).map(([sight, look]) => [sight, pairs[look][side]])
      return { show: seeing(blink, pairs[own][side], Object.fromEntries(looks)) }
    }
    return { ...figure, leftEye: { ...figure.leftEye, ...eye(0) }, rightEye: { ...figure.rightEye, ...eye(1) } }
  }

/** With lips that talk when somebody runs them; closed until then. */
export const speaking = (figure: Figure): Figure => ({
  ...figure,
  mouth: { show: 'lipsingcopy2', frame: 0, ...covering(lipsAt, figure.mouth) },
})
