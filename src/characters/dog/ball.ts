// Dabbo picks up the ball that Pomsy has thrown to him.
import type { Clips } from '../../animation/clips.ts'
import { finishFirst } from '../../animation/finish-first.ts'
import { type Pose, play } from '../../animation/rig.ts'
import { pleading } from './begging.ts'
import { onFourLegs, standing } from './figure.ts'
import { hop } from './leaps.ts'

const looks: Pose = { neck: { turn: 11, x: 2, y: 12 }, wag: 14, earNear: -8, earFar: 8 }
const bites: Pose = {
  neck: { turn: 18, x: 9, y: 26 },
  back: { turn: 12, x: 3, y: 3 },
  frontNear: 14,
  frontFar: 12,
  hindNear: 10,
  hindFar: 10,
  wag: -10,
  earNear: -20,
  earFar: 18,
}

const picksUp = play(
  onFourLegs({ mouth: 1 }),
  standing,
  { 0: {}, 5: looks, 9: bites, 12: bites, 18: {} },
  {
    changes: { mouth: { 5: 0, 9: 7 } },
    scripts: { 9: (_, story) => story.ask('ball1', 1) },
    next: (_, story) => story.ask('dog1', 'runball'),
  },
)

export const ball: Clips = {
  /** If he is jumping or begging, he first gets down on his four legs. */
  dogballpick: () =>
    finishFirst({ jump: { clip: hop, busy: [[5, 15]] }, stand: { clip: pleading(), busy: [[3, 32]], ends: 30 } }, picksUp),
}
