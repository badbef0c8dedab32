// The bear as the jungle holds him.
import type { Clips } from '../../library/clips.ts'
import { during } from '../../library/frames.ts'
import { wrapper } from '../../library/wrapper.ts'
import { shadow } from './figure.ts'

/** The state in which the bees chase him: their clip is before his, and his shadow's behind. */
const runs = 4

export const wrappers: Clips = {
  Mc_bear: wrapper({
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
