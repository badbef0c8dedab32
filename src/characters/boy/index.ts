import type { Clips } from '../../library/clips.ts'
import { drumming } from './drumming.ts'
import { eyes } from './eyes.ts'
import { meal } from './meal.ts'
import { moods } from './moods.ts'
import { prayer } from './prayer.ts'
import { talks } from './talks.ts'
import { wrappers } from './wrappers.ts'

export const boy: Clips[] = [eyes, moods, talks, prayer, drumming, meal, wrappers]
