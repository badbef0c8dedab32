import type { Clips } from '../../../animation/clips.ts'
import { ballGame } from './ball.ts'
import { cherries } from './cherries.ts'
import { thanksAndDances } from './dances.ts'
import { goodbye } from './goodbye.ts'
import { laughs } from './laughs.ts'
import { lizard } from './lizard.ts'
import { runOff } from './run-off.ts'
import { talks } from './talks.ts'

/** What standing Pomsy does. */
export const actions: Clips[] = [talks, laughs, ballGame, runOff, lizard, thanksAndDances, cherries, goodbye]
