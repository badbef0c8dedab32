import type { Clips } from '../../../library/clips.ts'
import { mood, tousled } from '../moods.ts'

/** Behind the tree in the jungle, hiding from the monkey. */
export const behindTheTree: Clips = {
  Babystnd34normaltree: mood('normal', [11, 12], tousled),
  Babystnd34watchtree: mood('watch', [12, 12], tousled),
  Babystnd34tensetree: mood('tense', [12, 12], { ...tousled, sways: 'wide' }),
  Babystnd34sobingtree: mood('sobbing', [9, 10], tousled),
  Babystnd34onlytensetree: mood('onlyTense', [12, 12], tousled),
}
