import type { Clips } from '../../library/clips.ts'
import { drumming } from './father/drumming.ts'
import { meal } from './father/meal.ts'
import { moods as hisMoods } from './father/moods.ts'
import { talks as hisTalks } from './father/talks.ts'
import { wrappers as hisWrappers } from './father/wrappers.ts'
import { cooking } from './mother/cooking.ts'
import { moods } from './mother/moods.ts'
import { talks } from './mother/talks.ts'
import { wrappers } from './mother/wrappers.ts'

/** The boy's mother and father. */
export const hosts: Clips[] = [moods, talks, cooking, wrappers, hisMoods, hisTalks, meal, drumming, hisWrappers]
