import type { Clips } from '../../../library/clips.ts'
import { ballGame } from './ball.ts'
import { talks } from './talks.ts'

/** What standing Pomsy does in the stories. */
export const actions: Clips[] = [talks, ballGame]
