// A lizard frightens Pomsy, and she drives it away with a stick.
import type { Clips } from '../../../library/clips.ts'
import { beats, inTurn } from '../../../library/frames.ts'
import { wishes } from '../../../library/move.ts'
import { over, type Pose, type Poses, play } from '../../../library/rig.ts'
import { atLast, turns } from '../../../library/turns.ts'
import { farArm, farHand, nearHand } from '../arms.ts'
import { looking } from '../expression.ts'
import { inTrousers, upright } from '../figure.ts'
import { withStick } from '../stick.ts'

const hair = 'bhair01copy'

/** She draws back from it, her hands up, and trembles. */
const afraid: Pose = { ...nearHand(66, 32), ...farHand(-76, 36), head: { turn: -4, x: 8 }, body: { turn: 4, y: -2 } }
const trembling: Pose = { ...nearHand(70, 26), ...farHand(-80, 30), head: { turn: -2, x: 10 }, body: { turn: 4, y: -2 } }
const shakes: Poses = inTurn(beats(19, 3, 12), afraid, trembling)

export const lizard: Clips = {
  Babystnd34lookReptilescared: play(
    farArm(
      looking(inTrousers({ hair }), {
        0: ['ahead', 2],
        8: ['down', 10],
        19: ['downWorried', 10],
        57: ['downWorried', 2],
        64: 'tense',
      }),
      [15, 60],
      65,
    ),
    upright,
    {
      0: {},
      8: { head: { turn: 4.2, x: 2 } },
      13: { head: { turn: 5, x: 2, y: 2 }, body: { y: 2 }, nearShoulder: 4, farShoulder: -3 },
      ...shakes,
      57: afraid,
      64: {},
    },
    {
      changes: {
        mouth: { 8: { frame: 2 }, 64: { frame: 3 } },
        nearHand: { 17: { frame: 13 }, 61: { frame: 0 } },
        farHand: { 17: { frame: 7 }, 61: { frame: 14 } },
      },
      scripts: {
        19: (_, story) => story.play('ScreamSound'),
        64: atLast((_, story) => {
          wishes(story, 'h_stick', 'lookstick')
        }),
      },
    },
  ),

  /** One blow. */
  Babystnd34reptilehit: play(
    over(withStick(inTrousers({ hair, look: 'downWorried', mouth: 4 })), 'nearHand', 'stick', 'nearForearm'),
    upright,
    {
      0: {},
      4: { nearShoulder: 85, nearElbow: 10, nearWrist: -20, farShoulder: 8, head: { turn: 4, x: 3 }, body: { turn: 3, y: -4 } },
      7: {
        nearShoulder: 45,
        nearElbow: -10,
        nearWrist: -55,
        farShoulder: 16,
        head: { turn: -5, y: 3 },
        body: { turn: -7, y: 4 },
      },
      9: { nearShoulder: 50, nearElbow: -8, nearWrist: -46, farShoulder: 13, head: { turn: -4, y: 2 }, body: { turn: -6, y: 3 } },
      17: {},
    },
    {
      changes: { mouth: { 9: { frame: 0 }, 17: { frame: 4 } } },
      scripts: {
        1: (_, story) => story.play('MoveSound'),
        ...turns(3, 'hitCount', 17, (_, story) => {
          // Its clip begins anew, and runs off at once.
          story.ask('reptile', 1)
          story.find('reptile.runreptile')?.playFrom('choo')
          story.currentBaby?.goto('sticknormal')
        }),
      },
    },
  ),
}
