import type { Clips } from '../../../library/clips.ts'
import { mood } from '../moods.ts'

/** At the camp, and at the hut as long as she isn't turned round. */
export const atTheCamp: Clips = {
  Babystnd34normal: mood('normal', [10, 10]),
  Babystnd34watch: mood('watch', [10, 10]),
  Babystnd34tense: mood('tense', [10, 10]),
  Babystnd34sobing: mood('sobbing', [8, 9]),
  Babystnd34cry: mood('cry', [4, 4]),
  Babystnd34claping: mood('clap', [5, 5]),
}
