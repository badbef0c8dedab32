// Outlines of masks for Pomsy: the openings of her eyes, and the visible part of her blouse in the jungle.
import { type Box, opening, underLid } from './eye-opening.ts'

/** How far her half-shut lids have come down. */
export const halfShut = 0.2
/** In the units of the eye clip; the nose is at the right. */
const eye = (...box: Box) => ({ box, open: opening(box), half: underLid(box, halfShut) })
export type Eye = ReturnType<typeof eye>
export const eyes = {
  right: eye(-14.8, -10.4, 23.9, 20.5),
  left: eye(-15.4, -12.6, 24.6, 18.4),
  moodRight: eye(-15.6, -11.2, 23.3, 20.9),
  moodLeft: eye(-14.7, -13, 24, 18.6),
  /** From the front, where both eyes are alike. */
  front: eye(-16, -14, 24.5, 23),
}
/** The visible part of her blouse under the jacket in the jungle, in the units of the seated top. */
export const underJacket = 'M-36 -61H34C36 -40 34 -10 30 8C28 22 26 31 18 31H-36Z'
