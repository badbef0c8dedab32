// The credits: a picture, and a button back.
import type { Clips } from '../animation/clips.ts'
import { touch } from '../props/pickable-things.ts'
import { links } from './links.ts'

export const credits: Clips = {
  rubhitcopy: { layers: [touch(138, 260)] },
  CreditScreen: {
    layers: [
      { show: 'rubhitcopy', name: 'makerURL', x: 401.7, y: 237.3, scale: [2.171, 0.712] },
      { show: 'btnnext', name: 'BtnBack', x: 747, y: 436.2, scale: [-1, 1] },
      ...links,
      { show: 'credit_screen800X480', x: -8, y: -5, scale: 1.02 },
    ],
  },
}
