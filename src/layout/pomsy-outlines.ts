// Outlines of masks for Pomsy: the openings of her eyes, and the visible part of her blouse in the jungle.
import { smooth } from './curves.ts'
import { type Box, inBox, opening } from './eye-opening.ts'

/** The opening that is left below a half closed lid. */
function underLid(box: Box): string {
  const at = inBox(box)
  return smooth([at(0, 0.4), at(0.22, 0.07), at(0.5, 0), at(0.8, 0.07), at(1, 0.42), at(0.86, 0.8), at(0.52, 1), at(0.18, 0.82)])
}
/** In the units of the eye clip; the nose is at the right. */
const eye = (open: Box, half: Box) => ({ box: open, halfBox: half, open: opening(open), half: underLid(half) })
export type Eye = ReturnType<typeof eye>
export const eyes = {
  right: eye([-14.8, -10.4, 23.9, 20.5], [-14.6, -3.6, 23.4, 20.5]),
  left: eye([-15.4, -12.6, 24.6, 18.4], [-13.1, -6.4, 23, 18.3]),
  moodRight: eye([-15.6, -11.2, 23.3, 20.9], [-14.6, -4.2, 23.5, 20.7]),
  moodLeft: eye([-14.7, -13, 24, 18.6], [-14.4, -6.4, 23.2, 18.5]),
  /** From the front, where both eyes are alike. */
  front: eye([-16, -14, 24.5, 23], [-16, -5, 24.5, 23]),
}
/** The visible part of her blouse under the jacket in the jungle, in the units of the seated top. */
export const underJacket = 'M-36 -61H34C36 -40 34 -10 30 8C28 22 26 31 18 31H-36Z'
