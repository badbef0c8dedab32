// The poses of the boy's parents. 0, 0 is her hip and his waist. Arms and legs are those at the left of the picture; the others
// are mirrored.
import type { Place } from '../engine/place.ts'

type Inside = Record<'eyes' | 'mouth', Place & { scale: [number, number] }>
/** In the units of the head, which turns about the neck at 0, 0: these parts move with it. */
export const inHead = {
  mother: { eyes: { x: -2, y: -43, scale: [1.45, 2.06] }, mouth: { x: -2, y: -14.5, scale: [1.16, 1.16] } },
  father: { eyes: { x: -2, y: -46, scale: [1.54, 1.84], turn: -3.8 }, mouth: { x: -2, y: -14.5, scale: [1.25, 1.24] } },
} satisfies Record<string, Inside>

export const mother = {
  head: { x: 0, y: -86, turn: -3 },
  shoulder: { x: -30, y: -59 },
  upperLeg: { x: -13, y: 22 },
  lowerLeg: { x: -13.5, y: 94 },
  foot: { x: -14, y: 168 },
  tray: { x: -0.7, y: -16.1, scale: 0.59 },
} satisfies Record<string, Place>
export const father = {
  head: { x: 0, y: -80 },
  shoulder: { x: -40, y: -57 },
  standingDress: { x: -3, y: 50 },
  leg: { x: -23, y: 108 },
} satisfies Record<string, Place>
/**
 * At the drum he stoops: everything above his clothes is this much lower, clothes and legs are squashed. `dress` and `legs` are
 * only for the scenes in art.
 */
export const stoop = { by: 32, dress: 0.838, legs: 0.887, ground: 229 }

/** From each joint of the arm to the next one. */
export const long = {
  Boymomhand: 36,
  Boymomhand1: 34,
  Boy_dadarm: 37,
  Boy_dadhand: 25,
  Boy_dadhandcopy: 39,
  Boy_dadhandcopy2: 34,
}
/** The angles of upper arm, forearm and hand; how long the forearm looks compared to its picture; the drawing of the hand. */
export type Arm = { turns: [upper: number, fore: number, hand: number]; stretch?: number; hand?: number }
export const herArms = {
  hanging: { turns: [13, 5, 5] },
  waving: { turns: [22, 167, 159], stretch: 0.92, hand: 6 },
  talking: { turns: [18, 20, 26], stretch: 0.88, hand: 2 },
  holding: { turns: [33, -8, -43], stretch: 0.512, hand: 5 },
  stirring: { turns: [22, 145, 9], stretch: 0.6 },
  gripping: { turns: [17, -42, -30], stretch: 0.8, hand: 5 },
} satisfies Record<string, Arm>
export const hisArms = {
  hanging: { turns: [22, 3, 3] },
  resting: { turns: [24, -24, -40] },
  waving: { turns: [29, 166, 172], stretch: 1.5, hand: 1 },
  eating: { turns: [33, -134, -158] },
  raising: { turns: [33, -104, -84], stretch: 1.2, hand: 2 },
  drinking: { turns: [36, -112, -102], stretch: 1.76, hand: 2 },
  /** At the drum. `lifted` is the other hand meanwhile, only for the scenes in art. */
  striking: { turns: [18, -23, -13], stretch: 1.59 },
  lifted: { turns: [27, -21, 3], stretch: 0.9 },
} satisfies Record<string, Arm>

/** The places of an arm's parts, from the shoulder on. */
type ArmPlaces = Record<'upper' | 'fore' | 'hand', Place>
export function reach(
  shoulder: Place,
  { turns: [upper, fore, hand], stretch = 1 }: Arm,
  upperLong: number,
  foreLong: number,
): ArmPlaces {
  const from = ({ x = 0, y = 0 }: Place, turn: number, far: number): Place => {
    const angle = (turn * Math.PI) / 180
    return { x: +(x - Math.sin(angle) * far).toFixed(1), y: +(y + Math.cos(angle) * far).toFixed(1) }
  }
  const elbow = from(shoulder, upper, upperLong)
  const wrist = from(elbow, fore, foreLong * stretch)
  return {
    upper: { ...shoulder, turn: upper },
    fore: { ...elbow, turn: fore, scale: [1, stretch] },
    hand: { ...wrist, turn: hand },
  }
}

/** Her wooden spoon leans in the soup; the lowest line first. */
export const spoonLines = [
  { outline: 'M-61 -8.6L-50 0.6', line: '#6b3c20', width: 4.2 },
  { outline: 'M-61 -8.6L-50 0.6', line: '#c98d52', width: 2.6 },
  { outline: 'M-60.8 -9L-53 -2.6', line: '#eec48c', width: 0.8 },
]
