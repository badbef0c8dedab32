import type { Clips } from '../../animation/clips.ts'
import { ball } from './ball.ts'
import { begs } from './begging.ts'
import { meals } from './bone.ts'
import { lap } from './lap.ts'
import { leaps } from './leaps.ts'
import { runs } from './runs.ts'
import { stands } from './standing.ts'
import { stateClips } from './states.ts'

export const dog: Clips[] = [stands, begs, leaps, runs, ball, meals, lap, stateClips]
