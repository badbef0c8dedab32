// Pomsy's mother as the camp holds her: a state for all she does, and the pot before her.
import type { Clips } from '../../library/clips.ts'
import { during } from '../../library/frames.ts'
import { hitArea, type State, wrapper } from '../../library/wrapper.ts'
import { at, contents, potStands } from './pot.ts'

const shows = (show: string, more: State = {}): State => ({ show, ...more })

export const wrappers: Clips = {
  Mc_mom: wrapper({
    at,
    states: {
      normal: shows('Mom_normal'),
      laugh: shows('Mom_happy'),
      tense: shows('Mom_tense'),
      soupdrop: shows('Mom_suopdrop'),
      // She may get the water while the soup is still in her hand: it goes back to its place.
      waterdrop: shows('Mom_waterdrop', { script: (_, story) => story.ask('soup', 0) }),
      mix: shows('Mom_mix'),
      talk: shows('Mom_lipsing'),
      coldtalk: shows('Mom_lipsingcold'),
      dropinbowl: shows('Mom_suopdropbowl'),
      drinksoup: shows('Mom_soupdrink'),
      juice: shows('Mom_juice'),
      sleepy: shows('Mom_feelsleepy'),
      sayok: shows('Mom_ok'),
      tent: {},
      blank: {},
      stand: shows('pomssmom_Normal', { at: { x: 3.6, y: -42 } }),
    },
    above: [
      // Her pot belongs to her: what is brought there is for her.
      {
        ...hitArea('mhit', { x: 2, y: 26, scale: [1, 1.41] }, during([0, 13], [15, 15])),
        keys: { 15: { x: 4, y: -40, scale: [0.75, 1.66], jump: true } },
      },
      { show: 'potcopy', name: 'saucepot', ...potStands, keys: { 13: { frame: contents.lessSoup } } },
    ],
    below: [
      {
        show: 'shadow000',
        x: 0,
        y: 96,
        scale: [1.1, 1.1],
        on: during([0, 12], [15, 15]),
        keys: { 15: { x: 4, y: 96, scale: 0.7, jump: true } },
      },
    ],
  }),
}
