// The boy's state clips: standing, at the drum, at the table and on the elephant.
import type { Clips } from '../../animation/clips.ts'
import { hitArea, stateClip } from '../../animation/states.ts'

export const stateClips: Clips = {
  Mc_Boystnd: stateClip({
    whole: true,
    above: [hitArea('moglihit', { x: 6, y: 20.6, scale: [0.967, 1.334] })],
    states: {
      normal: 'Boystnd_normal',
      laugh: 'Boystnd_Happy',
      talk: 'Boystnd_Mom',
      godtalk: 'Boystnd_normallipsing2',
      thanks: 'Boystnd_thankugod',
      dance: 'Boystnd_Dance',
      blank: {},
      hii: 'Boystnd_hii',
    },
  }),

  Mc_Boystnddrum: stateClip({
    whole: true,
    above: [hitArea('moglihit', { x: 2.1, y: 12.8, scale: [0.947, 1.29] })],
    states: { normal: 'Boystnd_normal', Happy: {}, playdrum: 'Boystnd_Drumplay', blank: {} },
  }),

  Mc_Boysitting: stateClip({
    whole: true,
    above: [hitArea('moglihit', { x: 3.6, y: -25.6, scale: [0.804, 0.82] })],
    states: {
      normal: 'Boysitting_normal',
      laugh: 'Boysitting_Happy',
      eat: 'Boysitting_eat',
      drink: 'Boysitting_wtrdrink',
      nothing: {},
      talk: 'Boysitting_normallipsing1',
      lipsing2: {},
      blank: {},
    },
  }),

  /** The clips of the elephant include him. */
  Mc_Boy: stateClip({
    states: { normal: 'Boy_normal', Happy: 'Boy_Happy', talk: 'Boy_normallipsing1', talk1: 'Boy_normallipsing2', bye: 'Boy_bye' },
  }),
}
