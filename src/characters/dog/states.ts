// Dabbo's state clips: at his place, at his bowl, beside standing Pomsy, and in the village.
import type { Clips } from '../../animation/clips.ts'
import { stateClip } from '../../animation/states.ts'
import { touch } from '../../props/pickable-things.ts'
import { waitingBowl } from './bone.ts'
import { shade } from './figure.ts'

/** The states that he has both beside her and in the village. */
const waits = { normal: 'dognormal1copy', Tense: {}, stand: 'dognormal1stand', jump: 'dogjump' }
/** His other clips include it. */
const shadow = { ...shade(), only: ['normal', 'stand'] } as const

export const stateClips: Clips = {
  Dogmain: stateClip({
    whole: true,
    above: [touch(148, 154, { x: 2.9, y: -9.1 })],
    below: [{ ...shade(), only: ['normal', 'stand', 'pickball'] }],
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
    // While he eats, his clips include the bowl.
    above: waitingBowl.map((layer) => ({ ...layer, always: true, except: ['pickbone', 'eat'] as const })),
    below: [
      { ...touch(118, 106, { x: 14.1, y: 15.7 }), only: ['blank'] },
      { ...shade(), only: ['normal', 'stnd'] },
    ],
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

  Dogmaincopy2: stateClip({ below: [shadow], states: { ...waits, runjungle: 'runsinjungle', blank: {} } }),

  Dogmainstep3: stateClip({
    whole: true,
    below: [shadow],
    states: { ...waits, come: 'dogcome', pickleg: 'dognormal1legpick', eatleg: 'dognormal1legeat', blank: {} },
  }),
}
