import type { Clips } from '../../../animation/clips.ts'
import { meal } from './bread.ts'
import { coconutTime } from './coconut.ts'
import { laughs } from './laughs.ts'
import { talks } from './talks.ts'

/** What Pomsy does at the table. */
export const atTheTable: Clips[] = [meal, coconutTime, laughs, talks]
