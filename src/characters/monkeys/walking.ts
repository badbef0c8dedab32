// He struts in as if the jungle were his, stops to look at the little girl, and struts on.
import type { Clips } from '../../library/clips.ts'
import type { Hand } from '../../library/hands.ts'
import { type Pose, play } from '../../library/rig.ts'
import { atLast } from '../../library/turns.ts'
import type { Script } from '../../stage/definition.ts'
import { does, joints, monkey } from './figure.ts'

/** Frames of two steps, and on which of them a foot stands. While it does, the ground goes by so fast. */
const cycle = 20
const stands = { from: 3, to: 8 }
const speed = 4.3

const wave = (frame: number) => Math.cos((frame / cycle) * 2 * Math.PI)
function foot(x: number, y: number, frame: number): Hand {
  const half = ((stands.to - stands.from) * speed) / 2
  const since = (frame - stands.from + cycle) % cycle
  const ground = stands.to - stands.from
  if (since <= ground) return [x - half + since * speed, y, 0]
  const swing = (since - ground) / (cycle - ground)
  return [x + half * wave(swing * (cycle / 2)), y - 14 * Math.sin(swing * Math.PI), 24 * Math.sin(swing * 2 * Math.PI)]
}
function strides(frame: number): Pose {
  const side = wave(frame)
  /** Twice in each turn he sinks into his knees; the rest of him comes after. */
  const bounce = (late: number) => -wave(2 * (frame - late))
  return does(
    { farFoot: foot(-42, 70, frame), nearFoot: foot(0, 70, frame + cycle / 2) },
    {
      hips: { x: -1, y: 1 + 4 * bounce(0), turn: 3 * side },
      torso: { turn: -4 - 2 * side, scale: [1 + 0.02 * bounce(0), 1 - 0.03 * bounce(0)] },
      head: { turn: 4 + 4 * wave(frame - 3), y: 1.5 * bounce(2) },
      nearShoulder: 26 * side,
      nearElbow: -14 + 14 * side,
      nearGrip: 10 * wave(frame - 4),
      farShoulder: 30 * side,
      farElbow: 20,
      wag: -6 + 9 * bounce(4),
    },
  )
}

/** Where he stops and looks at her, and where he leaps from. */
const meets = { x: 215, y: -26.3 }
const home = { x: 5.1, y: 3.9 }
const calls: Script = (_, story) => story.once('monkeySND', 'MonkeySound')

export const walks: Clips = {
  MonkeyWalk: play(
    monkey(),
    joints,
    Object.fromEntries(Array.from({ length: cycle + 1 }, (_, frame) => [frame, strides(frame)])),
    {
      steady: true,
    },
  ),

  Monkeyin: {
    frames: 124,
    labels: { walkmonkey: 30 },
    layers: [
      {
        show: 'MonkeyWalk',
        x: 339.1,
        y: -44.1,
        scale: 0.995,
        keys: { 29: { ...meets, scale: 1 }, 75: { ...meets, scale: 1 }, 123: home },
        on: [
          [0, 28],
          [75, 122],
        ],
      },
      {
        show: 'MonkeyNormal',
        ...meets,
        scale: 0.997,
        keys: { 123: { ...home, scale: 1, jump: true } },
        on: [
          [29, 74],
          [123, 123],
        ],
      },
      {
        show: 'shadow000',
        x: 307.6,
        y: 35.3,
        scale: [-0.62, 0.759],
        keys: {
          29: { x: 194, y: 50.6, scale: [-0.623, 0.763] },
          75: { x: 190, y: 49.6, jump: true },
          123: { x: -12.5, y: 83.7 },
        },
      },
    ],
    scripts: {
      26: calls,
      36(_, story) {
        story.play('AfraidSound')
        story.currentBaby?.goto('afraid')
      },
      75(clip, story) {
        calls(clip, story)
        story.currentBaby?.goto('hide')
      },
      123: atLast((_, story) => {
        story.stop('monkeySND')
        story.ask('monkey1', 'jumptree')
      }),
    },
  },
}
