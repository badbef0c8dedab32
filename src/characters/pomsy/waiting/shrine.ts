import type { Clips } from '../../../library/clips.ts'
import { mood, tousled } from '../moods.ts'

/** Where the villagers say thanks; at the hut she shows some of these turned round. */
export const atTheShrine: Clips = {
  Babystnd34Godnormal: mood('normal', [8, 9], tousled),
  Babystnd34Godwatch: mood('watch', [9, 8], tousled),
  Babystnd34Godtense: mood('tense', [8, 8], tousled),
  Babystnd34Godsobing: mood('sobbing', [7, 8], tousled),
  Babystnd34Godcry: mood('cry', [4, 4], tousled),
  Babystnd34Godclaping: mood('clap', [5, 5], tousled),
}
