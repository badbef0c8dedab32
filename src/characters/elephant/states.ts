// The elephant's state clips: with the boy in the jungle, in the village, and at the bath.
import type { Clips } from '../../animation/clips.ts'
import { hitArea, type State, stateClip } from '../../animation/states.ts'
import type { Place } from '../../engine/place.ts'
import { shadow } from './figure.ts'

const at: Place = { y: -1.5 }
const ground = { ...shadow, y: 103.9 }
/** She walks in or away; her clips include her shadow. */
const walk = (show: string): State => ({ show, at: { x: -0.5, y: -91 } })

export const stateClips: Clips = {
  Mc_Elephant: stateClip({
    at,
    above: [
      {
        ...hitArea('moglihit', { x: -17.1, y: -91.3, scale: [2.196, 0.849] }),
        only: ['normal', 'withpomsy'],
        in: { withpomsy: { x: 33.9, y: -38.2, scale: [2.18, 1.09] } },
      },
    ],
    below: [{ ...ground, except: ['in', 'go', 'walk'] }],
    states: {
      normal: 'ElephantBoynormal',
      talk: 'ElephantBoytalk',
      talk1: 'ElephantBoytalk1',
      withpomsy: 'ElephantBoypomsy1',
      in: walk('Elephantin'),
      go: walk('Elephantgo'),
      walk: { ...walk('Elephantwalkboy'), at },
      blank: {},
      hii: 'ElephantBoy',
      callpomsy: 'ElephantBoycallpomsy',
      lookpomsy: { like: 'normal' },
    },
  }),

  Mc_Elephant2: stateClip({
    at,
    whole: true,
    below: [{ ...ground, except: ['come', 'gohome'] }],
    states: {
      normal: 'Elephantnormal',
      come: walk('Elephanthomein'),
      boy: 'ElephantBoynormal',
      pomsy: { show: 'ElephantBoypomsy', name: 'inbaby' },
      dog: { show: 'Elephantboypomsydog', name: 'withdog' },
      dognormal: { show: 'Elephantboypomsydogbye', name: 'withdog_1' },
      gohome: walk('Elephanthomego'),
      blank: {},
    },
  }),

  Mc_Elephant_1: stateClip({
    at,
    whole: true,
    below: [ground],
    states: {
      'Elephant normal': { show: 'Elephantatbath', stops: ['showerSND'] },
      shawor: { show: 'Elephantshawor', name: 'shower' },
    },
  }),
}
