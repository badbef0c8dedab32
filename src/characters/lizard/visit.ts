// The lizard comes in two dashes, and runs away when it has been chased three times.
import type { Clips } from '../../animation/clips.ts'
import { atLast } from '../../animation/counted-loops.ts'
import { during } from '../../animation/frames.ts'
import { stateClip } from '../../animation/states.ts'

/** Its last place, the one where it stops on the way, and the one outside. */
const here = { x: 2.7, y: -0.2 }
const halfway = { x: -130, y: -58.5, scale: 0.933 }
const outside = { x: -262, y: -116.5, scale: 0.866 }

export const visit: Clips = {
  reptilein: {
    frames: 106,
    labels: { choo: 60 },
    layers: [
      {
        show: 'Reptilewalk',
        on: during([12, 30], [40, 58], [60, 104]),
        keys: {
          12: outside,
          31: halfway,
          40: halfway,
          59: { ...here, scale: 1 },
          60: { ...here, scale: 1 },
          // It is startled for a moment.
          62: { scale: [0.85, 1.35] },
          65: { scale: [1.2, 0.75] },
          67: { scale: 1 },
          104: { x: 210.1, y: 157.8, scale: 1.2 },
        },
      },
      { show: 'Reptilenormal', on: during([31, 39], [59, 59]), keys: { 31: halfway, 59: { ...here, scale: 1, jump: true } } },
    ],
    scripts: {
      14: (_, story) => story.playSound('ReptileWalk'),
      59: atLast((_, story) => {
        story.currentBaby?.goto('scare')
        story.ask('reptile', 'normal')
      }),
      60: (_, story) => story.playSound('ReptileWalk'),
      105: atLast((_, story) => {
        story.ask('stick', 0)
        story.loop('laughSND', 'LaughSound')
        story.currentBaby?.goto('laugh')
        story.ask('reptile', 'blank')
      }),
    },
  },

  Mc_reptile: stateClip({
    states: {
      normal: 'Reptilenormal',
      'in and out': { show: 'reptilein', name: 'runreptile', at: { x: -2.6, y: 0.3 } },
      blank: {},
    },
  }),
}
