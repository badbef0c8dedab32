import type { Clips } from '../../../animation/clips.ts'
import { atTheBath } from './bath.ts'
import { onTheElephant } from './ride.ts'
import { whileTheyEat } from './table.ts'
import { inHerTrousers } from './trousers.ts'

/** The moods of Pomsy where she stands, at the table and on the elephant. */
export const waiting: Clips[] = [inHerTrousers, atTheBath, whileTheyEat, onTheElephant]
