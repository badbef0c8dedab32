// Dabbo stands on his four legs.
import type { Clips } from '../../animation/clips.ts'
import { awake } from '../../animation/gaze.ts'
import { over, type Poses, play, sway } from '../../animation/rig.ts'
import { onFourLegs, shade, standing } from './figure.ts'

const nods: Poses = sway(11, 11, { neck: { turn: 5, x: 1.5 }, back: { y: 0.8 }, earNear: -4, earFar: 4 })
const pants: Poses = sway(12, 13, { neck: { turn: -1.8, x: -1 }, back: { y: 0.8 }, wag: -4, earNear: 2, earFar: -2 })

export const stands: Clips = {
  dognormal1copy: play(awake(onFourLegs(), 33), standing, nods),
  /** Until Pomsy takes the ball: pomsy/actions/ball.ts. */
  dognormal1ball: play(onFourLegs({ mouth: 7 }), standing, nods),
  dognormal1thinkball: play(over(onFourLegs({ mouth: 6 }), 'tail'), standing, pants, { below: [shade()] }),
  /** In the player's hand. */
  dog_p: play(onFourLegs(), standing, { 0: {} }),
}
