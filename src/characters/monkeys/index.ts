import type { Clips } from '../../library/clips.ts'
import { arrival } from './arrival.ts'
import { hops } from './hops.ts'
import { leaps } from './leaps.ts'
import { moods } from './moods.ts'
import { stands } from './standing.ts'
import { trades } from './trades.ts'
import { walks } from './walking.ts'
import { watches } from './watching.ts'
import { wrappers } from './wrappers.ts'

export const monkeys: Clips[] = [stands, watches, walks, arrival, hops, leaps, trades, moods, wrappers]
