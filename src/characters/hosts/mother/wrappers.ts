// The boy's mother as the village holds her.
import type { Clips } from '../../../library/clips.ts'
import { hitArea, wrapper } from '../../../library/wrapper.ts'

const whole = { x: -1.9, y: -29.5, scale: [0.752, 1.409] as [number, number] }

export const wrappers: Clips = {
  Mc_Boymom: wrapper({
    at: { x: -2.2 },
    whole: true,
    above: [
      {
        ...hitArea('momhit', whole, [0, 15]),
        // With the food in her hands she is touched there.
        keys: { 7: { x: -0.9, y: -15.5, scale: [0.752, 0.41], jump: true }, 8: { ...whole, jump: true } },
      },
    ],
    states: {
      normal: { show: 'Boymom_normal' },
      Happy: {},
      come: {},
      lookpomsy: { show: 'Boymom_lookpomsy' },
      talk: { show: 'Boymom_lipsing1' },
      bathtalk: {},
      comewithfood: { show: 'Boymomcomefood' },
      normalfood: { show: 'Boymom_normalfood' },
      foodready: { show: 'Boymom_comepomsy' },
      'look dog & leg': {},
      normalnofood: { show: 'Boymom_normalleg' },
      thanks: { show: 'Boymom_thanku' },
      takepomsy: {},
      bye: { show: 'Boymom_bye' },
      hii: { show: 'Boymom_hii' },
      nothing: {},
      blank: {},
    },
  }),
}
