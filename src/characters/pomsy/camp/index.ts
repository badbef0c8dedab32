import type { Clips } from '../../../library/clips.ts'
import { combing } from './combing.ts'
import { juice } from './juice.ts'
import { moods } from './moods.ts'
import { soup } from './soup.ts'
import { wrappers } from './wrapper.ts'

export const atTheCamp: Clips[] = [moods, combing, soup, juice, wrappers]
