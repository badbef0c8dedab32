// Pomsy drinks coconut water at the table.
import type { Clips } from '../../../animation/clips.ts'
import { atLast } from '../../../animation/counted-loops.ts'
import { beats, inTurn } from '../../../animation/frames.ts'
import { type Pose, type Poses, play } from '../../../animation/rig.ts'
import { soundLayer } from '../../../animation/sound-layer.ts'
import type { Layer } from '../../../engine/definition.ts'
import { drunk } from '../../drinking-coconuts.ts'
import { farHand, nearHand } from '../arms.ts'
import { looking } from '../expression.ts'
import { armBefore, atTable, upright } from '../figure.ts'

/** The coconut in both hands: before her chest, lifted, and at her lips. */
const coconut: Layer = {
  show: 'cocunetcopy',
  x: -63.2,
  y: 54.6,
  scale: [-1.667, 1.667],
  turn: 0,
  on: [0, 92],
  keys: {
    7: { y: 25.1, turn: 13.9 },
    12: { y: 25.1, turn: 13.9 },
    20: { x: -39, y: 17, turn: 42.9 },
    84: { x: -39, y: 17, turn: 42.9 },
    92: { x: -63.2, y: 54.6, turn: 5.7 },
  },
}
const water: Layer = {
  show: 'wt',
  x: -32,
  y: -3.2,
  scale: 0.422,
  turn: -22.5,
  alpha: 0,
  on: [12, 92],
  keys: {
    12: { alpha: 0 },
    20: { x: -14, y: -1.2, scale: 0.9, turn: 9.7, alpha: 0.898 },
    84: { x: -14, y: -1.2, scale: 0.9, turn: 9.7, alpha: 0.898 },
    92: { x: -32, y: -3.2, scale: 0.422, turn: -22.5, alpha: 0 },
  },
}
const holds: Pose = { ...nearHand(-30, 74), ...farHand(-76, 76) }
const lifts: Pose = { ...nearHand(-28, 46), ...farHand(-76, 54), head: -4.7 }
const drinks: Pose = { ...nearHand(-16, 49), ...farHand(-73, 45), head: { turn: 9.4, x: 1.5 } }
const swallows: Pose = { ...drinks, head: { turn: 8.4, x: 1.5 }, body: { y: -0.8 }, lips: { scale: [1, 0.96] } }
/** Four times, her lips close round it. */
const gulps: Poses = inTurn(beats(20, 8, 9), drinks, swallows)

export const coconutTime: Clips = {
  Babystnd34sittingwtrdrink: play(
    armBefore(
      {
        ...looking(atTable({ mouth: 1 }), { 0: 'down', 92: 'ahead' }),
        water,
        coconut,
        sips: soundLayer('drinkSND', 'DrinkSound', [20, 83]),
      },
      ['water', 'coconut'],
      [97, 100],
    ),
    upright,
    { 0: holds, 7: lifts, 12: lifts, ...gulps, 92: { ...holds, head: -2 }, 99: {} },
    {
      changes: {
        mouth: { 7: 0, 20: 11, 84: 0 },
        nearHand: { 0: 6, 96: 0 },
        farHand: { 0: 7, 96: 14 },
      },
      scripts: { 93: (_, story) => story.ask('coco1', 0), 99: atLast(drunk('pomsyCoco')) },
    },
  ),
}
