import type { Clips } from '../../../library/clips.ts'
import { inTrousers } from '../figure.ts'
import { mood, tousled } from '../moods.ts'
import { withStick } from '../stick.ts'

/** At the hut, where somebody or something always needs to be looked at. */
export const atTheHut: Clips = {
  Babystnd34normaldadlook: mood('normal', [10, 10], { look: 'up' }),
  Babystnd34lookboy: mood('normal', [10, 10], { look: 'beside', ...tousled }),
  Babystnd34stick: mood('normal', [10, 11], { look: 'downAside', ...tousled }),
  Babystnd34stickcopy: mood('normal', [10, 11], { wears: (face) => withStick(inTrousers(face)), ...tousled }),
  // These are shown turned round.
  Babystnd34normalcopy: mood('normal', [10, 10], tousled),
  Babystnd34tensecopy: mood('tense', [10, 10], tousled),
  Babystnd34sobingcopy: mood('sobbing', [9, 10], tousled),
}
