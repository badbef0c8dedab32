// The state clip of the boy's mother.
import type { Clips } from '../../../animation/clips.ts'
import { hitArea, stateClip } from '../../../animation/states.ts'

export const stateClips: Clips = {
  Mc_Boymom: stateClip({
    at: { x: -2.2 },
    whole: true,
    above: [
      // With the tray in her hands she is tapped there.
      {
        ...hitArea('momhit', { x: -1.9, y: -29.5, scale: [0.752, 1.409] }),
        in: { normalfood: { x: -0.9, y: -15.5, scale: [0.752, 0.41] } },
      },
    ],
    states: {
      normal: 'Boymom_normal',
      Happy: {},
      come: {},
      lookpomsy: 'Boymom_lookpomsy',
      talk: 'Boymom_lipsing1',
      bathtalk: {},
      comewithfood: 'Boymomcomefood',
      normalfood: 'Boymom_normalfood',
      foodready: 'Boymom_comepomsy',
      'look dog & leg': {},
      normalnofood: 'Boymom_normalleg',
      thanks: 'Boymom_thanku',
      takepomsy: {},
      bye: 'Boymom_bye',
      hii: 'Boymom_hii',
      nothing: {},
      blank: {},
      byebye: 'Boymom_byebye',
    },
  }),
}
