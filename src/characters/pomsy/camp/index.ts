import type { Clips } from '../../../library/clips.ts'
import { moods } from './moods.ts'
import { wrappers } from './wrapper.ts'

export const atTheCamp: Clips[] = [moods, wrappers]
