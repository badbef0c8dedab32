// Pomsy laughs in her warm jacket, and cheers with her family.
import type { Clips } from '../../../animation/clips.ts'
import { turns } from '../../../animation/counted-loops.ts'
import { over, type Pose, play } from '../../../animation/rig.ts'
import { waits } from '../../../animation/scripting.ts'
import { sitting } from '../figure.ts'
import { mood } from '../sitting.ts'
import { farHand, inJacket, nearHand } from './figure.ts'
import { puttingOn } from './putting-on.ts'

/** Her hands are up beside her face, and she bounces with joy. */
const down: Pose = { ...nearHand(86, 34), ...farHand(-60, 40), head: { turn: -2, y: 3 }, body: { scale: [1.02, 0.96] } }
const up: Pose = { ...nearHand(88, 8), ...farHand(-54, 14), head: { turn: 5, y: -3 }, body: { y: -5, scale: [0.99, 1.06] } }

export const laughter: Clips = {
  /** First about the jacket, which ends the wind; later because she may stay up. */
  baby34sittingHappyjaket: () => ({
    ...mood('laughing', puttingOn),
    scripts: turns(4, 'laughCount', 12, (_, story) => {
      if (story.nextAction === 'h_jacket') {
        story.ask('airAnim', 0)
        story.showPHint('h_stone')
      } else {
        story.showPHint('h_mom')
      }
      story.ask('dad', 'normal')
      story.ask('mom', 'normal')
      waits(story, 'normaljacket')
    }),
  }),
  baby34sitting_hurray: play(
    over(inJacket({ mouth: 1 }), 'nearHand', 'nearForearm', 'nearUpperArm'),
    sitting,
    { 0: down, 4: up, 7: up, 12: down },
    {
      changes: { nearHand: { 0: 7 } },
      scripts: turns(2, 'hurrayCount', 12, (_, story) => {
        story.stopSound('hurraySND')
        story.loop('laughSND', 'LaughSound')
        story.currentBaby?.goto('laughjacket')
      }),
    },
  ),
}
