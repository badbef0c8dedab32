// The boy's joints, in the units of his parts: shoulder and elbow in the upper arm (with its thickness there), and the wrist
// in the forearm.
import type { Point } from './curves.ts'

type Section = [x: number, y: number, radius: number]
export const shoulder: Section = [-8.4, -9, 7.3]
export const elbow: Section = [8.8, 9.4, 6.4]
export const wrist: Record<'hanging' | 'raised', Point> = { hanging: [0.5, 20.5], raised: [0.5, 22] }
