import type { Clips } from '../../../animation/clips.ts'
import { atTheBath } from './bath.ts'
import { onTheElephant } from './ride.ts'
import { whileTheyEat } from './table.ts'
import { inHerTrousers } from './trousers.ts'

/** The moods of standing Pomsy. */
export const waiting: Clips[] = [inHerTrousers, atTheBath, whileTheyEat, onTheElephant]
