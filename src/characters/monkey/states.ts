// The monkey's state clips: where he comes in, in the tree, and on the ground. Only one of them shows him at a time.
import type { Clips } from '../../animation/clips.ts'
import { hitArea, type State, stateClip } from '../../animation/states.ts'
import { shade, spot } from './figure.ts'

/** These clips move him themselves, and include his shadow. */
const moves = (show: string, more: State = {}): State => ({ show, at: {}, ...more })
const shadow = { ...shade(), x: -12.6, y: 83.6 }

export const stateClips: Clips = {
  Mc_monkey: stateClip({
    at: spot,
    below: [{ ...shadow, except: ['walk', 'jumptree'] }],
    states: {
      Normal: 'MonkeyNormal',
      Happy: {},
      tense: 'Monkeytense',
      'tense watch': {},
      Jump: {},
      walk: moves('Monkeyin', { at: { x: 1, y: -0.2 }, name: 'walkmonkey' }),
      jumptree: moves('jumpontree'),
      gone: {},
      blank: {},
    },
  }),

  Mc_monkeytree: stateClip({
    at: spot,
    above: [hitArea('monkeyhit', { x: -12.9, y: 15.5, scale: [0.885, 0.822] })],
    below: [{ ...shadow, except: ['jumpfloor', 'clap', 'jumpfloor1'] }],
    states: {
      normal: 'MonkeyNormal',
      Happy: {},
      tense: 'Monkeytense',
      'tense watch': {},
      lookpomsy: 'Monkeypomsylook',
      jumpfloor: moves('jumpfloor'),
      normal1: 'MonkeyNormal2',
      Happy2: {},
      scaretense: 'Monkeytense2',
      watch2: {},
      clap: 'Monkeyclap',
      jumpfloor1: moves('jumpfloorcopy'),
      blank: {},
      Jump: {},
      bye: 'Monkeybye',
    },
  }),

  Mc_monkeyfloor: stateClip({
    at: spot,
    above: [
      // Here the player takes things from him, and gives him things.
      {
        ...hitArea('bananahit', { x: -17.8, y: 4.6, scale: [0.87, 0.77] }),
        in: {
          normalbanana: { x: -66.2, y: -2.2, scale: [0.601, 0.489] },
          normalhoney: { x: -90.3, y: -9, scale: [0.5, 0.24] },
        },
      },
    ],
    below: [{ ...shadow, except: ['scare', 'jump'] }],
    states: {
      normal: 'MonkeyNormal',
      Happy: {},
      tense: 'Monkeytense',
      watch: 'Monkeywatch',
      takecandy: 'Monkeycandytake',
      normalcandy: 'MonkeyNormalcandy',
      tensecandy: 'Monkeytensecandy',
      offerbanana: 'Monkeybananaoffer',
      normalbanana: 'Monkeynormalbanana3',
      normalbanana1: 'Monkeybanana2set',
      normalbanana2: 'MonkeyNormalcandybanana2',
      eatcandy: 'Monkeycandyeat',
      scare: moves('jumpontree2'),
      afraid: 'MonkeyAfraid',
      normalnocandy: 'MonkeyNormal2',
      laugh: 'MonkeyHappy2',
      tense2: 'Monkeytense2',
      watch2: 'Monkeywatch2',
      blank: {},
      jump: 'Monkeyjump',
      offerhoney: 'Monkeyhoneyoffer',
      normalhoney: 'Monkeynormalhoney',
      takeback: 'Monkeynormalretun',
      lookhoney: 'Monkeylookhoney',
    },
  }),
}
