import type { Clips } from '../../../library/clips.ts'
import { inTrousers } from '../figure.ts'
import { mood, tousled } from '../moods.ts'
import { withStick } from '../stick.ts'

/** How Pomsy feels in her trousers, wherever she stands. */
export const inHerTrousers: Clips = {
  // At the camp, and at the hut as long as she isn't turned round.
  Babystnd34normal: mood('normal', [10, 10]),
  Babystnd34watch: mood('watch', [10, 10]),
  Babystnd34tense: mood('tense', [10, 10]),
  Babystnd34sobing: mood('sobbing', [8, 9]),
  Babystnd34cry: mood('cry', [4, 4]),
  Babystnd34claping: mood('clap', [5, 5]),

  // At the hut, where somebody or something always needs to be looked at.
  Babystnd34normaldadlook: mood('normal', [10, 10], { look: 'up' }),
  Babystnd34lookboy: mood('normal', [10, 10], { look: 'beside', ...tousled }),
  // The lizard still sits before her.
  Babystnd34stick: mood('normal', [10, 11], { look: 'downAside', mouth: 3, ...tousled }),
  Babystnd34stickcopy: mood('normal', [10, 11], { wears: (face) => withStick(inTrousers(face)), ...tousled }),
  // These are shown turned round.
  Babystnd34normalcopy: mood('normal', [10, 10], tousled),
  Babystnd34tensecopy: mood('tense', [10, 10], tousled),
  Babystnd34sobingcopy: mood('sobbing', [9, 10], tousled),

  // Behind the tree in the jungle, hiding from the monkey.
  Babystnd34normaltree: mood('normal', [11, 12], tousled),
  Babystnd34watchtree: mood('watch', [12, 12], tousled),
  Babystnd34tensetree: mood('tense', [12, 12], { ...tousled, sways: 'wide' }),
  Babystnd34sobingtree: mood('sobbing', [9, 10], tousled),
  Babystnd34onlytensetree: mood('onlyTense', [12, 12], tousled),

  // Where the villagers say thanks; at the hut she shows some of these turned round.
  Babystnd34Godnormal: mood('normal', [8, 9], tousled),
  Babystnd34Godwatch: mood('watch', [9, 8], tousled),
  Babystnd34Godtense: mood('tense', [8, 8], tousled),
  Babystnd34Godsobing: mood('sobbing', [7, 8], tousled),
  Babystnd34Godcry: mood('cry', [4, 4], tousled),
  Babystnd34Godclaping: mood('clap', [5, 5], tousled),
}
