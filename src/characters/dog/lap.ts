// Dabbo in Pomsy's lap at the camp.
import type { Clips } from '../../library/clips.ts'
import { play, sway } from '../../library/rig.ts'
import { cuddling, inLap } from './figure.ts'

export const lap: Clips = {
  dognormal1pomsy: play(cuddling(), inLap, sway(11, 11, { neck: { turn: -3, y: -0.6 }, wag: 12, earNear: 5, earFar: -4 })),
}
