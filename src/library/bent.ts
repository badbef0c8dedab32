// Arms as the studio tells them: how far each of their parts is turned.
import type { Pose } from './rig.ts'

export type Arm = {
  turns: [upperArm: number, forearm: number, hand: number]
  /** How long the forearm looks, against its picture. */
  stretch?: number
}

/** Bends the joints `SideShoulder`, `SideElbow` and `SideWrist` from one bearing to another. A mirrored arm turns the other way. */
export function bent(side: string, from: Arm, to: Arm, mirrored = false): Pose {
  const [upper, fore, hand] = to.turns.map((turn, i) => (mirrored ? -1 : 1) * (turn - from.turns[i]))
  return {
    [`${side}Shoulder`]: upper,
    [`${side}Elbow`]: { turn: fore - upper, long: (to.stretch ?? 1) / (from.stretch ?? 1) },
    [`${side}Wrist`]: hand - fore,
  }
}
