import type { Clips } from '../../animation/clips.ts'
import { arrival } from './arrival.ts'
import { trades } from './candy-bananas-honey.ts'
import { hops } from './hops.ts'
import { leaps } from './leaps.ts'
import { moods } from './moods.ts'
import { stands } from './standing.ts'
import { stateClips } from './states.ts'
import { walks } from './walking.ts'
import { watches } from './watching.ts'

export const monkeys: Clips[] = [stands, watches, walks, arrival, hops, leaps, trades, moods, stateClips]
