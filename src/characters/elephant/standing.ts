// The elephant stands, alone or with riders.
import type { Clips } from '../../animation/clips.ts'
import { type Figure, type Poses, play } from '../../animation/rig.ts'
import { elephant, joints } from './figure.ts'
import { boy, pomsy, pomsyWaiting, withDog } from './riders.ts'

/** She breathes, lifts her head, and her trunk swings after it. */
export const breathes: Poses = {
  0: {},
  15: { head: -2.9, nose: -2, back: { y: -1.5, scale: [1, 1.01] } },
  30: { nose: 5 },
  45: { head: { turn: 1, y: 1 }, nose: -1, back: { y: -1.2, scale: [1, 1.008] } },
  59: {},
}
const stands = (riders?: Figure) => play(elephant(riders), joints, breathes)

export const standing: Clips = {
  Elephantnormal: stands(),
  // In the jungle.
  ElephantBoynormal: stands(boy('Boy_normallookpmsyst2')),
  ElephantBoytalk: stands(boy('Boy_normallipsing1')),
  ElephantBoytalk1: stands(boy('Boy_normallipsing2')),
  ElephantBoypomsy1: stands({ ...boy('Boy_normal'), ...pomsy('Babystnd34normalElephnt') }),
  // In the village.
  ElephantBoypomsy: stands({ ...boy('Mc_Boy'), ...pomsyWaiting }),
  Elephantboypomsydog: stands({ ...boy('Mc_Boy'), ...withDog('Babystnd34newdressbye', 'inbaby') }),
  Elephantboypomsydogbye: stands({ ...boy('Mc_Boy'), ...withDog('Babystnd34normalnewdress') }),
}
