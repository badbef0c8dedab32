// Pomsy looks for something sweet, and reaches for the cherries.
import type { Clips } from '../../../animation/clips.ts'
import { play } from '../../../animation/rig.ts'
import { wishes } from '../../../animation/scripting.ts'
import { farArm, farHand } from '../arms.ts'
import { looking } from '../expression.ts'
import { inTrousers, upright } from '../figure.ts'

export const cherries: Clips = {
  Babystnd34Godlookht: play(
    looking(inTrousers({ hair: 'bhair01copy', mouth: 1 }), { 0: ['watching', 18], 9: ['toMother', 10] }),
    upright,
    {
      0: {},
      5: { head: { turn: -4, x: -3 }, body: { turn: -1, y: -1.5 }, farShoulder: 4 },
      12: { head: { turn: 4.5, x: 4, y: 1 }, body: { turn: 1, y: -2.5 }, nearShoulder: -5, nearElbow: -6 },
      18: {},
    },
    {
      next(_, story) {
        wishes(story, 'h_cherry', 'normal')
      },
    },
  ),

  Babystnd34cherriestake: play(
    farArm(inTrousers({ look: 'aside', mouth: 1 }), [6, 18], 23),
    upright,
    {
      0: {},
      3: { farShoulder: -4, head: { turn: 2 }, body: { turn: 1.5, y: 1 } },
      11: { ...farHand(-112, 58), nearShoulder: 8, head: { turn: -4, x: -6 }, body: { turn: -6, x: -3 } },
      14: { ...farHand(-108, 64), nearShoulder: 7, head: { turn: -3, x: -5 }, body: { turn: -5, x: -2 } },
      22: {},
    },
    {
      changes: { farHand: { 6: 7, 19: 14 } },
      scripts: { 11: (_, story) => story.ask('dressdad', 'dont') },
      next: (_, story) => story.currentBaby?.goto('lookup'),
    },
  ),
}
