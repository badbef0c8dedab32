// The poses of the puppy: the places of his parts, the topmost first. Limbs hang from their joints.
import type { Place } from '../engine/place.ts'

/** His parts, and the clip that shows each. */
export const dogParts = {
  nearHind: 'dogleg4',
  haunch: 'dogleg4copy',
  nearFront: 'dogleg2',
  nearEar: 'Dogear',
  mouth: 'dogmouthcopy',
  eyes: 'dogeyenormal',
  head: 'doghead',
  collar: 'dogcollar',
  body: 'dogbody',
  farHind: 'dogleg3',
  farFront: 'dogleg1',
  farEar: 'Dogear',
  tail: 'dogtail',
  bone: 'bonecopy',
}
export type DogPart = keyof typeof dogParts
/** Of the collar, a pose also tells the drawing. */
export type DogPose = Partial<Record<DogPart, Place & { frame?: number }>>

const ear = 0.328
export const stands = {
  nearHind: { x: -26, y: 46 },
  nearFront: { x: 12, y: 47, turn: 21 },
  nearEar: { x: -9, y: -43, scale: [-ear, ear], turn: -12 },
  mouth: { x: 42, y: -6.5 },
  eyes: { x: 33, y: -29 },
  head: { x: 23.3, y: -24.4 },
  collar: { x: -1.9, y: 26, frame: 0 },
  body: { x: -1.9, y: 26 },
  farHind: { x: -11, y: 43 },
  farFront: { x: 25, y: 44, turn: 21 },
  farEar: { x: 49, y: -52, scale: ear, turn: 14 },
  tail: { x: -33, y: 18 },
} satisfies DogPose
/** Rises and begs. */
export const begs = {
  nearHind: { x: -17, y: 45, scale: [1, 1.2] },
  nearFront: { x: 17, y: 2, turn: -48 },
  nearEar: { x: -13, y: -76, scale: [-ear, ear], turn: -26 },
  mouth: { x: 36, y: -42, turn: -8 },
  eyes: { x: 24, y: -64, turn: -8 },
  head: { x: 15, y: -58, turn: -8 },
  collar: { x: -6, y: 8, turn: -67, frame: 1 },
  body: { x: -6, y: 8, turn: -67 },
  farHind: { x: 1, y: 42, scale: [1, 1.2] },
  farFront: { x: 19, y: -6, turn: -66 },
  farEar: { x: 37, y: -91, scale: ear, turn: 4 },
  tail: { x: -19, y: 36, turn: -18 },
} satisfies DogPose
/** Lies and holds his bone. */
export const lies = {
  haunch: { x: -33, y: 43, turn: -36.7 },
  bone: { x: 30, y: 43.4, turn: -60.3, scale: 0.589 },
  nearFront: { x: 17, y: 49, turn: -56, scale: [1, 1.26] },
  nearEar: { x: -19, y: -32, scale: [-ear, ear], turn: -14 },
  mouth: { x: 31, y: 5 },
  eyes: { x: 21.5, y: -17.5 },
  head: { x: 11.4, y: -13.5 },
  collar: { x: -12.9, y: 33, frame: 0 },
  body: { x: -12.9, y: 33 },
  tail: { x: -44, y: 28 },
  farHind: { x: -12, y: 50, turn: -40.9 },
  farFront: { x: 27, y: 43, turn: -66.7, scale: [1, 1.33] },
  farEar: { x: 37, y: -41, scale: ear, turn: 14 },
} satisfies DogPose
/** Curled up in Pomsy's lap, his chin low and his paws over her knee. */
export const cuddles = {
  haunch: { x: -30, y: 41, turn: -30 },
  nearFront: { x: 16, y: 47, turn: -40, scale: [1, 1.1] },
  nearEar: { x: -17, y: -13, scale: [-ear, ear], turn: -8 },
  mouth: { x: 30, y: 25, turn: 6 },
  eyes: { x: 23, y: 1, turn: 6 },
  head: { x: 12.5, y: 4.5, turn: 6 },
  // Below his chin, also on his way into her lap.
  collar: { x: -17.8, y: 52, turn: 6, frame: 2 },
  body: { x: -14, y: 33 },
  farHind: { x: -8, y: 49, turn: -40 },
  farFront: { x: 30, y: 44, turn: -48, scale: [1, 1.2] },
  farEar: { x: 42, y: -18, scale: ear, turn: 20 },
  tail: { x: -42, y: 26 },
} satisfies DogPose
