import type { Clips } from '../../../animation/clips.ts'
import { cold } from './cold.ts'
import { combing } from './combing.ts'
import { juice } from './juice.ts'
import { laughter } from './laughter.ts'
import { moods } from './moods.ts'
import { soup } from './soup.ts'
import { stateClips } from './states.ts'
import { talks } from './talks.ts'

export const atTheCamp: Clips[] = [moods, combing, cold, laughter, soup, juice, talks, stateClips]
