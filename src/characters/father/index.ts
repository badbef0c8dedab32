import type { Clips } from '../../library/clips.ts'
import { fire } from './fire.ts'
import { laugh } from './laugh.ts'
import { loops } from './loops.ts'
import { meal } from './meal.ts'
import { talks } from './talks.ts'
import { wrappers } from './wrappers.ts'

export const father: Clips[] = [loops, laugh, talks, fire, meal, wrappers]
