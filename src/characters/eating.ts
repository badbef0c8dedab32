// Pomsy's parents eat their soup: spoonful after spoonful out of a bowl in the hand, with much chewing.
import type { Changes, Pose, Poses } from '../library/rig.ts'
import type { Mask } from '../stage/definition.ts'

/** When the spoon goes down, comes up full, and is licked clean; then when the mouth opens and closes in turn. */
export type Spoonful = { down: number; full: number; clean: number; chews: number[] }
export type Eater = {
  spoonfuls: Spoonful[]
  /** Ready to dip, in the soup, at the mouth, and chewing. */
  ready: Pose
  dips: Pose
  slurps: Pose
  chews: [Pose, Pose]
  /** Drawings of the mouth: closed, open, and right before the spoon is in it. */
  lips: { closed: number; open: number; wide: number }
  /** How high the soup stands: what is in it can't be seen. */
  surface: number
}

/** What the figure does, and how its `mouth`, `spoon` and `bowl` change. */
export function eating({ spoonfuls, ready, dips, slurps, chews, lips, surface }: Eater): {
  poses: Poses
  changes: Changes
  above: Mask
} {
  const poses: Poses = {}
  const changes: Changes = { mouth: {}, spoon: {}, bowl: {} }
  const air = `M-200-200H200V${surface}H-200z`
  const above: Mask = { outline: air, keys: {} }
  spoonfuls.forEach(({ down, full, clean, chews: bites }, i) => {
    Object.assign(poses, {
      [down]: ready,
      [full - 2]: dips,
      [full]: dips,
      [clean - 1]: slurps,
      [clean]: slurps,
      [clean + 6]: ready,
    })
    Object.assign(changes.mouth, {
      [full - 1]: { frame: lips.open },
      [clean - 1]: { frame: lips.wide },
      [clean]: { frame: lips.closed },
    })
    Object.assign(changes.spoon, { [full]: { frame: 1 }, [clean]: { frame: 0 } })
    changes.bowl[full] = { frame: i + 1 }
    Object.assign(above.keys!, { [down]: { outline: air, jump: true }, [full + 3]: { outline: null, jump: true } })
    bites.forEach((bite, n) => {
      poses[bite] = chews[n % 2]
      changes.mouth[bite] = { frame: n % 2 ? lips.closed : lips.open }
    })
  })
  return { poses, changes, above }
}
