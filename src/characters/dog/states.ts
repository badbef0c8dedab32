// Dabbo's state clips: at his place, at his bowl, beside standing Pomsy, and in the village.
import type { Clips } from '../../animation/clips.ts'
import { during } from '../../animation/frames.ts'
import { type State, stateClip } from '../../animation/states.ts'
import { touch } from '../../props/pickable-things.ts'
import { waitingBowl } from './bone.ts'
import { shade } from './figure.ts'

/** His shadow, in the states whose clips have none. */
const shaded = (...on: [number, number][]) => [shade({}, { on })]
/** The states that he has at every place. */
const waits: Record<string, State | string> = { normal: 'dognormal1copy', Tense: {}, stand: 'dognormal1stand', jump: 'dogjump' }
/** While he eats, his clips include the bowl. */
const uneaten = during([0, 4], [7, 7])

export const stateClips: Clips = {
  Dogmain: stateClip({
    whole: true,
    above: [touch(148, 154, { x: 2.9, y: -9.1 })],
    below: shaded([0, 0], [2, 2], [4, 4]),
    states: {
      normal: 'dognormal1copy',
      // The player has taken him.
      Tense: {},
      stand: { show: 'dognormal1standcopy', name: 'stand' },
      jump: { show: 'dogjump', name: 'jump' },
      pickball: 'dogballpick',
      runball: 'runjump',
      'spare 6': {},
      breath: 'dognormal1thinkball',
      'spare 8': {},
      'spare 9': {},
      blank: {},
    },
  }),

  Dogmaincopy: stateClip({
    above: waitingBowl.map((layer) => ({ ...layer, on: uneaten })),
    below: [{ ...touch(118, 106, { x: 14.1, y: 15.7 }), on: 7 }, ...shaded([0, 0], [3, 3])],
    states: {
      normal: 'dognormal1copy',
      nearpomsy: 'dogjumpnearpomsycopy',
      Tense: {},
      stnd: 'dognormal1stand',
      jump: 'dogjump',
      pickbone: 'dognormal1eatingbone',
      eat: 'dognormal1eatingbonecopy2',
      blank: {},
    },
  }),

  Dogmaincopy2: stateClip({ below: shaded([0, 2]), states: { ...waits, runjungle: 'runsinjungle', blank: {} } }),

  Dogmainstep3: stateClip({
    whole: true,
    below: shaded([0, 2]),
    states: { ...waits, come: 'dogcome', pickleg: 'dognormal1legpick', eatleg: 'dognormal1legeat', blank: {} },
  }),
}
