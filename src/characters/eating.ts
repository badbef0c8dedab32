// Pomsy's parents eat their soup: spoonful after spoonful out of a bowl in the hand, with much chewing.
import { each, inTurn } from '../library/frames.ts'
import type { Changes, Pose, Poses } from '../library/rig.ts'
import type { Mask } from '../stage/definition.ts'

/** When the spoon goes down, comes up full, and is licked clean; then when the mouth opens and closes in turn. */
export type Spoonful = { down: number; full: number; clean: number; chews: number[] }
type Eater = {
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
  const air = `M-200-200H200V${surface}H-200z`
  const [open, wide, closed] = [lips.open, lips.wide, lips.closed].map((frame) => ({ frame }))
  return {
    poses: each(spoonfuls, ({ down, full, clean, chews: bites }) => ({
      [down]: ready,
      [full - 2]: dips,
      [full]: dips,
      [clean - 1]: slurps,
      [clean]: slurps,
      [clean + 6]: ready,
      ...inTurn(bites, ...chews),
    })),
    changes: {
      mouth: each(spoonfuls, ({ full, clean, chews: bites }) => ({
        [full - 1]: open,
        [clean - 1]: wide,
        [clean]: closed,
        ...inTurn(bites, open, closed),
      })),
      spoon: each(spoonfuls, ({ full, clean }) => ({ [full]: { frame: 1 }, [clean]: { frame: 0 } })),
      bowl: each(spoonfuls, ({ full }, i) => ({ [full]: { frame: i + 1 } })),
    },
    above: {
      outline: air,
      keys: each(spoonfuls, ({ down, full }) => ({
        [down]: { outline: air, jump: true },
        [full + 3]: { outline: null, jump: true },
      })),
    },
  }
}
