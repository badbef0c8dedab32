// What her face does during a clip: looks that change, lips that talk.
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
 * Her look from each frame on. By default a look blinks by itself. With a frame of its blink it continues from there in step
 * with the clip: 3 blinks at once, 10 keeps the eyes open.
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
/** In this outfit she looks at what happens. */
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

/** With a mouth that can talk; it is closed until `changes` says otherwise. */
export const speaking = (figure: Figure): Figure => ({
  ...figure,
  mouth: { show: 'lipsingcopy2', frame: 0, ...covering(lipsAt, figure.mouth) },
})
