import type { Clips } from '../../../library/clips.ts'
import { atTheBath } from './bath.ts'
import { atTheCamp } from './camp.ts'
import { atTheHut } from './hut.ts'
import { onTheElephant } from './ride.ts'
import { atTheShrine } from './shrine.ts'
import { whileTheyEat } from './table.ts'
import { behindTheTree } from './tree.ts'

/** How standing Pomsy feels, at every place. */
export const waiting: Clips[] = [atTheCamp, atTheHut, behindTheTree, atTheShrine, atTheBath, whileTheyEat, onTheElephant]
