// The levels in the order of the story.
import type { Plan } from './plan.ts'
import { toy } from '../controller/toy/plan.ts'

// Until the first one is there, a small one of its own keeps its place.
export const plans: Plan[] = [toy]
