// All clips of this folder.
import type { Clips } from '../animation/clips.ts'
import { lines } from '../lines.ts'
import { portraits } from './portraits.ts'
import { bubble } from './speech-bubble.ts'
import { thoughts } from './thought-bubbles.ts'

export const bubbles: Clips[] = [
  thoughts,
  portraits,
  {
    texbpomsy: () => bubble(lines.texbpomsy, { scripts: { 0: (clip) => clip.stop() } }),
    texbboy: () => bubble(lines.texbboy, { flipped: true }),
    texboymom: () => bubble(lines.texboymom),
    texboydad: () => bubble(lines.texboydad),
    texbmom: () => bubble(lines.texbmom),
    texbmomdcopy: () => bubble(lines.texbmomdcopy),
  },
]
