// Dabbo as the levels hold him: at his place, at his bowl, beside standing Pomsy, and at the hut.
import type { Clips } from '../../library/clips.ts'
import { type State, wrapper } from '../../library/wrapper.ts'
import { touch } from '../../props/looks.ts'
import type { Frames } from '../../stage/definition.ts'
import { fullBowl } from './bone.ts'
import { shade } from './figure.ts'

/** His shadow in the states whose clips don't bring their own. */
const shaded = (...on: [number, number][]) => [shade({}, { on })]
/** What he can do at every place where he waits for somebody. */
const waits: Record<string, State> = {
  normal: { show: 'dognormal1copy' },
  Tense: {},
  stand: { show: 'dognormal1stand' },
  jump: { show: 'dogjump' },
}
/** While he eats, his clips have the bowl. */
const uneaten: Frames = [
  [0, 4],
  [7, 7],
]

export const wrappers: Clips = {
  Dogmain: wrapper({
    at: {},
    whole: true,
    above: [touch(148, 154, { x: 2.9, y: -9.1 })],
    below: shaded([0, 0], [2, 2], [4, 4]),
    states: {
      normal: { show: 'dognormal1copy' },
      // The player has taken him.
      Tense: {},
      stand: { show: 'dognormal1standcopy', name: 'stand' },
      jump: { show: 'dogjump', name: 'jump' },
      pickball: { show: 'dogballpick' },
      runball: { show: 'runjump' },
      'spare 6': {},
      breath: { show: 'dognormal1thinkball' },
      'spare 8': {},
      'spare 9': {},
      blank: {},
    },
  }),

  Dogmaincopy: wrapper({
    at: {},
    above: [{ ...fullBowl, on: uneaten }],
    below: [{ ...touch(118, 106, { x: 14.1, y: 15.7 }), on: 7 }, ...shaded([0, 0], [3, 3])],
    states: {
      normal: { show: 'dognormal1copy' },
      nearpomsy: { show: 'dogjumpnearpomsycopy' },
      Tense: {},
      stnd: { show: 'dognormal1stand' },
      jump: { show: 'dogjump' },
      pickbone: { show: 'dognormal1eatingbone' },
      eat: { show: 'dognormal1eatingbonecopy2' },
      blank: {},
    },
  }),

  Dogmaincopy2: wrapper({
    at: {},
    below: shaded([0, 2]),
    states: {
      ...waits,
      runjungle: { show: 'runsinjungle' },
      blank: {},
    },
  }),

  Dogmainstep3: wrapper({
    at: {},
    whole: true,
    below: shaded([0, 2]),
    states: {
      ...waits,
      come: { show: 'dogcome' },
      pickleg: { show: 'dognormal1legpick' },
      eatleg: { show: 'dognormal1legeat' },
      blank: {},
    },
  }),
}
