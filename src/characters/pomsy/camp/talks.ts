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
  baby34sitting_momlooklips: talk({
    figure: speaker({ 0: ['ahead', 3], 7: ['toMother', 10], 38: ['toMother', 3] }),
    joints: sitting,
    pose: { ...nearHand(4, 84), head: { turn: 4, x: 1 } },
    gesture: { ...nearHand(18, 94), head: { turn: 1, x: 1, y: 1 }, body: { scale: [1, 1.015] } },
    pace: 14,
    frames: [7, 38, 45],
    lips: [7, 37],
    says: { ...says('hungry', -6.2, -118.9), frames: [0, 9, 38, 45] },
    babble: { from: 9, to: 38, turns: 4 },
    changes: { nearHand: { 4: 14, 42: 0 } },
    next(_, story) {
      story.once('dadLaughSND', 'DadLaugh')
      story.ask('dad', 'laugh')
      story.currentBaby?.goto('lookmom')
    },
  }),

  /** To the puppy: she waves to him past her father. */
  baby34sitting_dadtalk: talk({
    figure: speaker({ 0: ['ahead', 3], 7: ['beside', 10], 40: ['beside', 3] }),
    joints: sitting,
    pose: { ...farHand(-58, 44), head: { turn: -3, x: -1 } },
    gesture: { ...farHand(-62, 58), head: { turn: 1 }, body: { scale: [1, 1.02] } },
    pace: 10,
    frames: [7, 40, 46],
    lips: [7, 39],
    says: { ...says('comePlay', -24.6, -80.7), frames: [0, 9, 40, 46] },
    babble: { from: 9, to: 40, turns: 4 },
    next(_, story) {
      wishes(story, 'h_pomsy', 'normaljacket')
    },
  }),

  /** She isn't sleepy at all. */
  baby34sitting_no: talk({
    figure: speaker({ 0: ['ahead', 3], 7: ['toMother', 10], 65: 'tense' }),
    joints: sitting,
    pose: { ...nearHand(82, 36), head: { turn: 4 } },
    gesture: { ...nearHand(78, 36, 257), head: { turn: -3 } },
    pace: 16,
    frames: [7, 65, 72],
    lips: [7, 64],
    says: { ...says('notSleepy', -5, -100.3), frames: [0, 9, 65, 72] },
    babble: { from: 20, to: 65 },
    changes: openHand('nearHand', 5, 68, inJacket()),
    scripts: { 9: (_, story) => story.playSound('NoSound') },
    next(_, story) {
      story.ask('dad', 'talk')
      story.currentBaby?.goto('tensemood')
    },
  }),
}
