// Pomsy's father as the camp holds him: a state for all he does.
import { inWrapper } from '../../../art/father/poses.ts'
import type { Clips } from '../../library/clips.ts'
import { hitArea, wrapper } from '../../library/wrapper.ts'

export const wrappers: Clips = {
  Mc_Dad: wrapper({
    at: inWrapper,
    states: {
      normal: { show: 'Dad_normal' },
      laugh: { show: 'Dad_happy' },
      tense: { show: 'Dad_tense' },
      read: { show: 'Dad_bookreading' },
      fire: { show: 'Dad_stonefire' },
      drinksoup: { show: 'Dad_soupdrink' },
      juice: { show: 'Dad_juicedrink' },
      talk: { show: 'Dad_lipsing' },
      talk1: { show: 'Dad_lipsingpomsy' },
      phone: { show: 'Dad_lipsingmo' },
      lookphone: { show: 'Dad_normallookphone' },
    },
    above: [hitArea('dhit', { x: 17.4, y: -6, scale: [1.02, 1.22], turn: -1.3 })],
    below: [{ show: 'shadows', x: 17, y: 92, scale: 0.84 }],
  }),
}
