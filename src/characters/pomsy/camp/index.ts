import type { Clips } from '../../../library/clips.ts'
import { cold } from './cold.ts'
import { combing } from './combing.ts'
import { juice } from './juice.ts'
import { laughter } from './laughter.ts'
import { moods } from './moods.ts'
import { soup } from './soup.ts'
import { talks } from './talks.ts'
import { wrappers } from './wrappers.ts'

export const atTheCamp: Clips[] = [moods, combing, cold, laughter, soup, juice, talks, wrappers]
