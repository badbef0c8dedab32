// The boy as the levels hold him: on his feet, at the drum, at the table and on the elephant.
import type { Clips } from '../../library/clips.ts'
import { hitArea, wrapper } from '../../library/wrapper.ts'
import type { Place } from '../../stage/place.ts'

/** Only while he is there. */
const hit = (place: Place, last: number) => [hitArea('moglihit', place, [0, last])]

export const wrappers: Clips = {
  Mc_Boystnd: wrapper({
    at: {},
    whole: true,
    above: hit({ x: 6, y: 20.6, scale: [0.967, 1.334] }, 5),
    states: {
      normal: { show: 'Boystnd_normal' },
      laugh: { show: 'Boystnd_Happy' },
      talk: { show: 'Boystnd_Mom' },
      godtalk: { show: 'Boystnd_normallipsing2' },
      thanks: { show: 'Boystnd_thankugod' },
      dance: { show: 'Boystnd_Dance' },
      blank: {},
      hii: { show: 'Boystnd_hii' },
    },
  }),

  Mc_Boystnddrum: wrapper({
    at: {},
    whole: true,
    above: hit({ x: 2.1, y: 12.8, scale: [0.947, 1.29] }, 2),
    states: { normal: { show: 'Boystnd_normal' }, Happy: {}, playdrum: { show: 'Boystnd_Drumplay' }, blank: {} },
  }),

  Mc_Boysitting: wrapper({
    at: {},
    whole: true,
    above: hit({ x: 3.6, y: -25.6, scale: [0.804, 0.82] }, 6),
    states: {
      normal: { show: 'Boysitting_normal' },
      laugh: { show: 'Boysitting_Happy' },
      eat: { show: 'Boysitting_eat' },
      drink: { show: 'Boysitting_wtrdrink' },
      nothing: {},
      talk: { show: 'Boysitting_normallipsing1' },
      lipsing2: {},
      blank: {},
    },
  }),

  /** The elephant's clips bring him along. */
  Mc_Boy: wrapper({
    at: {},
    states: {
      normal: { show: 'Boy_normal' },
      Happy: { show: 'Boy_Happy' },
      talk: { show: 'Boy_normallipsing1' },
      talk1: { show: 'Boy_normallipsing2' },
      bye: { show: 'Boy_bye' },
    },
  }),
}
