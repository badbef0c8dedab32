import type { Clips } from '../../animation/clips.ts'
import { drumming } from './father/drumming.ts'
import { meal } from './father/meal.ts'
import { moods as hisMoods } from './father/moods.ts'
import { stateClips as hisWrappers } from './father/states.ts'
import { talks as hisTalks } from './father/talks.ts'
import { cooking } from './mother/cooking.ts'
import { moods } from './mother/moods.ts'
import { stateClips } from './mother/states.ts'
import { talks } from './mother/talks.ts'

/** The boy's mother and father. */
export const boysParents: Clips[] = [moods, talks, cooking, stateClips, hisMoods, hisTalks, meal, drumming, hisWrappers]
