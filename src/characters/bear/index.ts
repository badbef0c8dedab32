import type { Clips } from '../../library/clips.ts'
import { arrival } from './arrival.ts'
import { bees } from './bees.ts'
import { dust } from './dust.ts'
import { flight } from './flight.ts'
import { standing } from './standing.ts'
import { wrappers } from './wrappers.ts'

export const bear: Clips[] = [standing, arrival, flight, bees, dust, wrappers]
