import type { Clips } from '../../animation/clips.ts'
import { drumming } from './drumming.ts'
import { eyes } from './eyes.ts'
import { meal } from './meal.ts'
import { moods } from './moods.ts'
import { prayer } from './prayer.ts'
import { stateClips } from './states.ts'
import { talks } from './talks.ts'

export const boy: Clips[] = [eyes, moods, talks, prayer, drumming, meal, stateClips]
