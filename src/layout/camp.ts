// Places of pictures that are painted in the units of the stage: the clearing behind the family, the tent with its door, the
// plane.
import type { Place } from '../engine/place.ts'
import { points, smooth } from './curves.ts'
import { painted } from './picture-names.ts'

export const inLevel = {
  bg1: { x: 71, y: -30 },
  tent: { x: 48.1, y: 162.4, scale: 0.799 },
  tentf: { x: 263.2, y: 190.7 },
  door: { x: 139.9, y: 203.5, scale: 0.799 },
} satisfies Record<string, Place>

/** The pictures of the plane, its cockpit and its windows. */
export const inPlane = {
  [painted.plane]: { x: -551, y: -211, scale: 0.759 },
  [painted.windscreen]: { x: -163, y: -120, scale: 0.556 },
  [painted.pilot]: { x: -120, y: -107, scale: 0.605 },
  [painted.cabin]: { x: -158, y: -121 },
  [painted.fatherAtWindow]: { x: -72, y: -79, scale: 0.603 },
  [painted.puppyAtWindow]: { x: -31, y: -58, scale: 0.6 },
} satisfies Record<string, Place>
/** The outlines through which the pilot and the passengers are seen. */
export const openings = {
  windscreen: smooth(points('-152 -34, -132 -78, -74 -107, 0 -110, 72 -89, 126 -44, 153 7, 118 18, 40 6, -50 -9, -120 -23')),
  porthole: 'M-44.6 -32.1a51.3 51.3 0 1 0 102.6 0a51.3 51.3 0 1 0 -102.6 0Z',
}
/** The windows of the plane, from front to back. */
export const cabin = {
  cockpit: { x: -357.9, y: -134.6 },
  baby: { x: -175.7, y: -58.6 },
  mother: { x: -47.3, y: -9.4 },
  father: { x: 88.6, y: 34.3 },
  dog: { x: 221.7, y: 75.8 },
} satisfies Record<string, Place>
/** The frame of a porthole, and what is behind the passenger. */
export const inWindow = {
  frame: { x: 6.7, y: -32.1, scale: 3.6 },
  ring: { x: -16, y: -16, scale: 0.529 },
  glare: { x: -13, y: -11 },
  seat: { x: -51, y: -89 },
} satisfies Record<string, Place>
