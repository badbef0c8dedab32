import type { Clips } from '../../animation/clips.ts'
import { arrival } from './arrival.ts'
import { bees } from './bees.ts'
import { dust } from './dust.ts'
import { flight } from './flight.ts'
import { standing } from './standing.ts'
import { stateClips } from './states.ts'

export const bear: Clips[] = [standing, arrival, flight, bees, dust, stateClips]
