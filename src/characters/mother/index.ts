import type { Clips } from '../../animation/clips.ts'
import { bedtime } from './bedtime.ts'
import { eyeClips } from './eyes.ts'
import { ladles } from './ladling.ts'
import { lips } from './lips.ts'
import { meal } from './meal.ts'
import { moods } from './moods.ts'
import { kitchen } from './pot-contents.ts'
import { pouring } from './pouring.ts'
import { stateClips } from './states.ts'
import { stirs } from './stirring.ts'
import { talks } from './talks.ts'

export const mother: Clips[] = [eyeClips, lips, moods, talks, bedtime, kitchen, pouring, stirs, ladles, meal, stateClips]
