// The levels in the order of the story.
import { camp } from './camp/plan.ts'
import type { Plan } from './plan.ts'

export const plans: Plan[] = [camp]
