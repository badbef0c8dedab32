import type { Clips } from '../../animation/clips.ts'
import { fire } from './fire.ts'
import { laugh } from './laugh.ts'
import { meal } from './meal.ts'
import { loops } from './moods.ts'
import { stateClips } from './states.ts'
import { talks } from './talks.ts'

export const father: Clips[] = [loops, laugh, talks, fire, meal, stateClips]
