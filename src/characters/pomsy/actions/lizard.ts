// A lizard frightens Pomsy, and she chases it away with a stick.
import type { Clips } from '../../../animation/clips.ts'
import { turns } from '../../../animation/counted-loops.ts'
import { beats, inTurn } from '../../../animation/frames.ts'
import { over, type Pose, type Poses, play } from '../../../animation/rig.ts'
import { wishes } from '../../../animation/scripting.ts'
import { farArm, farHand, nearHand } from '../arms.ts'
import { looking } from '../expression.ts'
import { inTrousers, upright } from '../figure.ts'
import { withStick } from '../stick.ts'

const hair = 'bhair01copy'

/** She leans back with her hands up, and trembles. */
const afraid: Pose = { ...nearHand(66, 32), ...farHand(-76, 36), head: { turn: -4, x: 8 }, body: { turn: 4, y: -2 } }
const trembling: Pose = { ...nearHand(70, 26), ...farHand(-80, 30), head: { turn: -2, x: 10 }, body: { turn: 4, y: -2 } }
const shakes: Poses = inTurn(beats(19, 3, 12), afraid, trembling)

/** She leans over and points the stick at the lizard, but never touches it: children may do as she does. */
const shooing: Pose = {
  nearShoulder: { turn: 62, long: 1.2 },
  nearElbow: { turn: 6, long: 1.5 },
  nearWrist: -52,
  farShoulder: 30,
  head: { turn: 12, x: -4, y: 5 },
  body: { turn: -26, x: -14, y: 6 },
}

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
        mouth: { 8: 2, 64: 3 },
        nearHand: { 17: 13, 61: 0 },
        farHand: { 17: 7, 61: 14 },
      },
      scripts: {
        19: (_, story) => story.playSound('ScreamSound'),
      },
      next(_, story) {
        wishes(story, 'h_stick', 'lookstick')
      },
    },
  ),

  /** She shakes the stick at the lizard three times. */
  Babystnd34reptilehit: play(
    over(withStick(inTrousers({ hair, look: 'downWorried', mouth: 4 })), 'nearHand', 'stick', 'nearForearm'),
    upright,
    {
      0: {},
      4: { nearShoulder: 42, nearElbow: 12, nearWrist: 8, farShoulder: 5, head: { turn: 2, x: 3 }, body: { turn: 3, y: -2 } },
      7: shooing,
      10: shooing,
      17: {},
    },
    {
      changes: { mouth: { 9: 0, 17: 4 } },
      scripts: {
        1: (_, story) => story.playSound('MoveSound'),
        ...turns(3, 'hitCount', 17, (_, story) => {
          // Its clip starts with the flight.
          story.ask('reptile', 1)
          story.find('reptile.runreptile')?.playFrom('choo')
          story.currentBaby?.goto('sticknormal')
        }),
      },
    },
  ),
}
