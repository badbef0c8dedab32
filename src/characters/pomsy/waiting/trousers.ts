// The moods of standing Pomsy in her trousers: at the camp, in the tree, in the village and at the shrine.
import type { Clips } from '../../../animation/clips.ts'
import { attentive, toHand } from '../expression.ts'
import { inTrousers } from '../figure.ts'
import { mood, tousled } from '../moods.ts'
import { withStick } from '../stick.ts'

const watchful = attentive(inTrousers, 'ahead', { ...toHand, somethingIsUp: 'beside', boyPrays: 'toMother' })

/** She holds her stick and watches the lizard run. */
const victorious = attentive((face) => withStick(inTrousers(face)), 'ahead', { ...toHand, lizardRuns: 'down' })

export const inHerTrousers: Clips = {
  // At the camp, and in the village while she isn't mirrored.
  Babystnd34normal: mood('normal', { wears: watchful }, [10, 10]),
  Babystnd34watch: mood('watch', {}, [10, 10]),
  Babystnd34tense: mood('tense', {}, [10, 10]),
  Babystnd34sobing: mood('sobbing', {}, [8, 9]),
  Babystnd34cry: mood('cry'),
  Babystnd34claping: mood('clap'),

  // In the village, where she looks at somebody or something.
  /** Until the boy's mother has spoken, and at the cherries his father: boys-parents/mother/talks.ts, father/talks.ts. */
  Babystnd34normaldadlook: mood('normal', { look: 'up' }, [10, 10]),
  /** Until the boy dances: boy/prayer.ts. */
  Babystnd34lookboy: mood('normal', { look: 'beside', ...tousled }, [10, 10]),
  // The lizard still sits before her.
  Babystnd34stick: mood('normal', { look: 'downAside', mouth: 3, ...tousled }, [10, 11]),
  /** Until the lizard has gone: lizard/visit.ts. */
  Babystnd34stickcopy: mood('normal', { wears: victorious, ...tousled }, [10, 11]),
  // These are shown mirrored.
  Babystnd34normalcopy: mood('normal', tousled, [10, 10]),
  Babystnd34tensecopy: mood('tense', tousled, [10, 10]),
  Babystnd34sobingcopy: mood('sobbing', tousled),

  // In the tree in the jungle, hiding from the monkey.
  Babystnd34normaltree: mood('normal', tousled),
  Babystnd34watchtree: mood('watch', tousled),
  Babystnd34tensetree: mood('tense', { ...tousled, sways: 'wide' }),
  Babystnd34sobingtree: mood('sobbing', tousled),
  Babystnd34onlytensetree: mood('onlyTense', tousled),

  // At the shrine; at the hut some of these are shown mirrored.
  Babystnd34Godnormal: mood('normal', tousled, [8, 9]),
  Babystnd34Godwatch: mood('watch', tousled, [9, 8]),
  Babystnd34Godtense: mood('tense', tousled, [8, 8]),
  Babystnd34Godsobing: mood('sobbing', tousled, [7, 8]),
  Babystnd34Godcry: mood('cry', tousled),
  Babystnd34Godclaping: mood('clap', tousled),
}
