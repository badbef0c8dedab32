// A lizard frightens Pomsy, and she chases it away with a stick.
import type { Clips } from '../../../animation/clips.ts'
import { turns } from '../../../animation/counted-loops.ts'
import { beats, inTurn } from '../../../animation/frames.ts'
import { type Joints, over, type Pose, type Poses, play } from '../../../animation/rig.ts'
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

/** Her feet leave the ground, too. */
const leaping: Joints = {
  ...upright,
  feet: { at: [0, 170], moves: ['body', 'leftTrouser', 'rightTrouser', 'leftShin', 'rightShin', 'leftFoot', 'rightFoot'] },
}
/** The stick hits the ground beside the lizard. */
const down: Pose = {
  nearShoulder: { turn: 58, long: 1.2 },
  nearElbow: { turn: -6, long: 1.45 },
  nearWrist: -68,
  farShoulder: 40,
  head: { turn: 14, x: -4, y: 5 },
  body: { turn: -28, x: -14, y: 7 },
  feet: { x: -20, y: 9 },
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

  /** One blow: she swings the stick back over her head, and leaps at the lizard. */
  Babystnd34reptilehit: play(
    over(withStick(inTrousers({ hair, look: 'downWorried', mouth: 4 })), 'nearHand', 'stick', 'nearForearm'),
    leaping,
    {
      0: {},
      4: {
        nearShoulder: 85,
        nearElbow: 10,
        nearWrist: -20,
        farShoulder: 8,
        head: { turn: 4, x: 3 },
        body: { turn: 5, y: -4 },
        feet: { x: -12, y: -16 },
      },
      7: down,
      10: { ...down, nearWrist: -62 },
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
