// The parts of the standing monkey, the topmost first.
import type { Place } from '../engine/place.ts'

/** His parts, and the clip that shows each. */
export const monkeyPieces = {
  eyes: 'monkeyeyes',
  mouth: 'monkeylips',
  face: 'monkeyface',
  nearForearm: 'monkeyhandpart2',
  nearUpperArm: 'monkeyhandcopy',
  nearPalm: 'monkeypalm',
  bunch: 'Banana',
  body: 'monkeybody',
  nearThigh: 'Monkeyleg',
  nearShin: 'Monkeylegpart2',
  nearFoot: 'Monkeyfeet',
  farThigh: 'Monkeyleg',
  farShin: 'Monkeylegpart2',
  farFoot: 'Monkeyfeet',
  tail: 'teal',
  farForearm: 'monkeyhandpart2',
  farPalm: 'monkeypalm',
  farUpperArm: 'monkeyhand',
} as const
export type MonkeyPiece = keyof typeof monkeyPieces

const near = 0.395
const far: [number, number] = [-0.376, 0.376]
export const monkeyStands = {
  eyes: { x: -27, y: -24 },
  mouth: { x: -29.5, y: 0 },
  face: { x: -22, y: -28 },
  nearForearm: { x: 14.8, y: 32.5, scale: near },
  nearUpperArm: { x: 7.4, y: 22, scale: near },
  nearPalm: { x: 14, y: 41, scale: near },
  bunch: { x: 1.2, y: 25.7, scale: 0.64, turn: -36.2 },
  body: { x: -21, y: 32 },
  nearThigh: { x: -5, y: 57, scale: near },
  nearShin: { x: -1, y: 66, scale: near },
  nearFoot: { x: 2.5, y: 76, scale: near },
  farThigh: { x: -37, y: 57, scale: far },
  farShin: { x: -41, y: 66, scale: far },
  farFoot: { x: -44.5, y: 75.5, scale: far },
  tail: { x: -8, y: 52 },
  farForearm: { x: -54.7, y: 31.5, scale: far },
  farPalm: { x: -55, y: 39.5, scale: far },
  farUpperArm: { x: -47.5, y: 21.5, scale: far },
} satisfies Record<MonkeyPiece, Place>
