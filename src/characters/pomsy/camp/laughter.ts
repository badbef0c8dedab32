// Pomsy laughs in her warm jacket, and cheers with her family.
import type { Clips } from '../../../library/clips.ts'
import { hang } from '../../../library/move.ts'
import { type Figure, over, type Pose, play } from '../../../library/rig.ts'
import { after, atLast, count } from '../../../library/turns.ts'
import { farHand, inJacket, nearHand, seated } from './figure.ts'
import { mood } from './moods.ts'

/** Her hands up beside her face, and higher still. */
const cheers: Pose = { ...nearHand(84, 34), ...farHand(-58, 40) }
const higher: Pose = { ...nearHand(88, 20), ...farHand(-56, 26), head: { turn: 5, y: -1 }, body: { y: -1, scale: [1, 1.035] } }

function cheering(): Figure {
  const { nearHand, ...figure } = inJacket({ mouth: 1 })
  return over({ nearHand: { ...nearHand, frame: 7 }, ...figure }, 'nearHand', 'nearForearm', 'nearUpperArm')
}

export const laughter: Clips = {
  /** First over the jacket, which ends the wind, later because all may stay up. */
  baby34sittingHappyjaket: {
    ...mood('laughing', inJacket),
    scripts: {
      0: count('laughCount'),
      12: after(
        4,
        'laughCount',
        atLast((_, story) => {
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
      ),
    },
  },
  baby34sitting_hurray: play(
    cheering(),
    seated,
    { 0: cheers, 6: higher, 12: cheers },
    {
      scripts: {
        0: count('hurrayCount'),
        12: after(
          2,
          'hurrayCount',
          atLast((_, story) => {
            story.stop('hurraySND')
            story.loop('laughSND', 'LaughSound')
            story.currentBaby?.goto('laughjacket')
          }),
        ),
      },
    },
  ),
}
