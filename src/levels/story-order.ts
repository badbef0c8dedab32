// The levels in the order of the story.
import { camp } from './camp/plan.ts'
import { jungle } from './jungle/plan.ts'
import type { Plan } from './plan.ts'
import { village } from './village/plan.ts'

export const plans: Plan[] = [camp, jungle, village]
