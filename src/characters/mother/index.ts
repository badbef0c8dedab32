import type { Clips } from '../../library/clips.ts'
import { bedtime } from './bedtime.ts'
import { eyeClips } from './eyes.ts'
import { kitchen } from './kitchen.ts'
import { ladles } from './ladling.ts'
import { lips } from './lips.ts'
import { meal } from './meal.ts'
import { moods } from './moods.ts'
import { pouring } from './pouring.ts'
import { stirs } from './stirring.ts'
import { talks } from './talks.ts'
import { wrappers } from './wrappers.ts'

export const mother: Clips[] = [eyeClips, lips, moods, talks, bedtime, kitchen, pouring, stirs, ladles, meal, wrappers]
