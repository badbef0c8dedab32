// What the clips of cooking have in common.
import { runsOnce } from '../../animation/frames.ts'
import type { Changes, Pose } from '../../animation/rig.ts'

/** How far she leans, and how far her head goes on from there. */
export const leans = (torso: number, head = 3, y = 0): Pose => ({ torso: { turn: torso, y }, head })
/** She looks down until she blinks, and then ahead. */
export const looksDown = (blinks: number, ahead: number): Changes[string] => ({
  0: runsOnce(),
  7: runsOnce(10),
  [blinks]: 7,
  [ahead]: 0,
})
