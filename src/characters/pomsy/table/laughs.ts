// Pomsy laughs at the table, turn after turn, until the story goes on.
import type { Clips } from '../../../library/clips.ts'
import { type Figure, type Joints, type Pose, play } from '../../../library/rig.ts'
import { turns } from '../../../library/turns.ts'
import type { Definition, Script } from '../../../stage/definition.ts'
import { armBefore, atTable, upright } from '../figure.ts'
import { mood, sways } from '../moods.ts'

const fourTimes = (laugh: Definition, then: Script): Definition => ({ ...laugh, scripts: turns(4, 'laughCount', 12, then) })

/** She shakes the rattle in her raised hand. */
function shaking(): Definition {
  const figure = atTable({ look: 'beside', mouth: 1 })
  const raised: Figure = {
    ...figure,
    nearHand: { ...figure.nearHand, x: -14.5, y: 72.1, skew: [76.6, -103.4], frame: 13 },
    nearForearm: { ...figure.nearForearm, x: 38.2, y: 84.9, skew: [92.2, -87] },
    nearUpperArm: { ...figure.nearUpperArm, x: 36.8, y: 29.7, skew: [13.6, -166.4] },
    rattle: { show: 'raitelsdcopy', x: -28, y: 59, turn: -35.6 },
  }
  const joints: Joints = { ...upright, nearWrist: { ...upright.nearWrist, moves: ['nearHand', 'rattle'] } }
  const halfway: Pose = { head: 1.3, body: { y: -1.4 }, nearElbow: 14, nearWrist: 26 }
  return play(armBefore(raised, ['rattle']), joints, {
    0: {},
    3: halfway,
    6: { ...sways.laugh, nearElbow: -8, nearWrist: -22 },
    9: halfway,
    12: {},
  })
}

export const laughs: Clips = {
  Babystnd34sittingRattlelaugh: () =>
    fourTimes(shaking(), (_, story) => {
      story.ask('eatboy', 'talk')
      story.currentBaby?.goto('rattlenormal')
    }),
  Babystnd34sittinglaugh: () =>
    fourTimes(mood('laugh', { wears: atTable }), (_, story) => {
      story.ask('eatboy', 'normal')
      story.ask('eatdad', 'normal')
      story.ask('foodmom', 'takepomsy')
      story.currentBaby?.goto('normal')
    }),
}
