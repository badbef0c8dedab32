// The bear's state clip in the jungle.
import type { Clips } from '../../animation/clips.ts'
import { during } from '../../animation/frames.ts'
import { stateClip } from '../../animation/states.ts'
import { shadow } from './figure.ts'

/** While the bees chase him, their clip is in front of him, and his shadow behind. */
const runs = 4

export const stateClips: Clips = {
  Mc_bear: stateClip({
    above: [{ show: 'Bear_Runcopy', on: runs }],
    below: [
      { show: 'Bear_Runcopy2', on: runs },
      { ...shadow, on: during([0, 2], [5, 5]) },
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
