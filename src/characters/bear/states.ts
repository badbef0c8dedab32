// The bear's state clip in the jungle.
import type { Clips } from '../../animation/clips.ts'
import { stateClip } from '../../animation/states.ts'
import { shadow } from './figure.ts'

export const stateClips: Clips = {
  Mc_bear: stateClip({
    // While the bees chase him, they are in front of him, and his shadow behind.
    above: [{ show: 'Bear_Runcopy', only: ['runbhalu'] }],
    below: [
      { show: 'Bear_Runcopy2', only: ['runbhalu'] },
      { ...shadow, except: ['in', 'runbhalu'] },
    ],
    states: {
      Normal: 'Bear_normal',
      tense: 'Bear_tensewatch',
      angry: 'Bear_angry',
      in: { show: 'Bear_in', at: { x: 2.7, y: -5.8 } },
      runbhalu: 'Bear_Run',
      walk: 'Bear_walk',
      blank: {},
    },
  }),
}
