// What Pomsy says on her mat, in her jacket.
import type { Clips } from '../../../animation/clips.ts'
import { over } from '../../../animation/rig.ts'
import { wishes } from '../../../animation/scripting.ts'
import { voice } from '../../../animation/speech.ts'
import { talk } from '../../../animation/talk.ts'
import type { LineOf } from '../../../lines.ts'
import { openHand } from '../arms.ts'
import { type Looks, looking, speaking } from '../expression.ts'
import { sitting } from '../figure.ts'
import { farHand, inJacket, nearHand } from './figure.ts'

/** Her bubble grows from this point. */
const says = (line: LineOf<'texbpomsy'>, x: number, y: number) =>
  voice('texbpomsy', { x, y, scale: 0.159 }, { x: x - 77.6, y: y - 29.3, scale: 0.76 }, true)(line)
const speaker = (looks: Looks) => over(speaking(looking(inJacket(), looks)), 'nearHand', 'nearForearm', 'nearUpperArm')

export const talks: Clips = {
  /** To her mother: she is so hungry that she rubs her tummy. */
  baby34sitting_momlooklips: talk([7, 31, 7], ({ turned, leaves, back }) => ({
    figure: speaker({ 0: ['ahead', 3], [turned]: ['toMother', 10], [leaves]: ['toMother', 3] }),
    joints: sitting,
    pose: { ...nearHand(4, 84), head: { turn: 4, x: 1 } },
    gesture: { ...nearHand(18, 94), head: { turn: 1, x: 1, y: 1 }, body: { scale: [1, 1.015] } },
    pace: 14,
    lips: turned,
    says: { ...says('hungry', -6.2, -118.9), frames: [0, 9, leaves, back] },
    babble: { from: 9, turns: 4 },
    changes: { nearHand: { 4: 14, [back - 3]: 0 } },
    next(_, story) {
      story.once('dadLaughSND', 'DadLaugh')
      story.ask('dad', 'laugh')
      story.currentBaby?.goto('lookmom')
    },
  })),

  /** To the puppy: she waves to him past her father. */
  baby34sitting_dadtalk: talk([7, 33, 6], ({ turned, leaves, back }) => ({
    figure: speaker({ 0: ['ahead', 3], [turned]: ['beside', 10], [leaves]: ['beside', 3] }),
    joints: sitting,
    pose: { ...farHand(-58, 44), head: { turn: -3, x: -1 } },
    gesture: { ...farHand(-62, 58), head: { turn: 1 }, body: { scale: [1, 1.02] } },
    pace: 10,
    lips: turned,
    says: { ...says('comePlay', -24.6, -80.7), frames: [0, 9, leaves, back] },
    babble: { from: 9, turns: 4 },
    next(_, story) {
      wishes(story, 'h_pomsy', 'normaljacket')
    },
  })),

  /** She isn't sleepy at all. */
  baby34sitting_no: talk([7, 58, 7], ({ turned, leaves, back }) => ({
    figure: speaker({ 0: ['ahead', 3], [turned]: ['toMother', 10], [leaves]: 'tense' }),
    joints: sitting,
    pose: { ...nearHand(82, 36), head: { turn: 4 } },
    gesture: { ...nearHand(78, 36, 257), head: { turn: -3 } },
    pace: 16,
    lips: turned,
    says: { ...says('notSleepy', -5, -100.3), frames: [0, 9, leaves, back] },
    babble: { from: 20 },
    changes: openHand('nearHand', 5, back - 4, inJacket()),
    scripts: { 9: (_, story) => story.playSound('NoSound') },
    next(_, story) {
      story.ask('dad', 'talk')
      story.currentBaby?.goto('tensemood')
    },
  })),
}
