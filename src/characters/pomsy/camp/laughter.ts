// Pomsy laughs in her warm jacket, and cheers with her family.
import type { Clips } from '../../../library/clips.ts'
import { hang } from '../../../library/move.ts'
import { over, type Pose, play } from '../../../library/rig.ts'
import { turns } from '../../../library/turns.ts'
import { sitting } from '../figure.ts'
import { mood } from '../sitting.ts'
import { farHand, inJacket, nearHand } from './figure.ts'

/** Up go her hands, beside her face and higher still. */
const cheers: Pose = { ...nearHand(84, 32), ...farHand(-58, 38), head: { turn: 2 } }
const higher: Pose = { ...nearHand(88, 18), ...farHand(-56, 24), head: { turn: 5, y: -1 }, body: { y: -1, scale: [1, 1.04] } }

export const laughter: Clips = {
  /** First over the jacket, which ends the wind, later because all may stay up. */
  baby34sittingHappyjaket: () => ({
    ...mood('laughing', inJacket),
    scripts: turns(4, 'laughCount', 12, (_, story) => {
      if (story.nextAction === 'h_jacket') {
        story.ask('airAnim', 0)
        story.showPHint('h_stone')
      } else {
        hang(story, 'phint', 280, 130)
        story.showPHint('h_mom')
      }
      story.responseTime = 0
      story.ask('dad', 'normal')
      story.ask('mom', 'normal')
      story.currentBaby?.goto('normaljacket')
    }),
  }),
  baby34sitting_hurray: play(
    over(inJacket({ mouth: 1 }), 'nearHand', 'nearForearm', 'nearUpperArm'),
    sitting,
    { 0: {}, 3: cheers, 6: higher, 9: cheers, 12: {} },
    {
      changes: { nearHand: { 2: { frame: 7 }, 11: { frame: 0 } } },
      scripts: turns(2, 'hurrayCount', 12, (_, story) => {
        story.stop('hurraySND')
        story.loop('laughSND', 'LaughSound')
        story.currentBaby?.goto('laughjacket')
      }),
    },
  ),
}
