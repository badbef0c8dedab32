// Every family of clips in this folder.
import type { Clips } from '../library/clips.ts'
import { fires } from './campfire.ts'
import { finds } from './finds.ts'
import { flight } from './flight.ts'
import { hits } from './hit.ts'
import { ringing } from './phone.ts'
import { picnic } from './picnic.ts'
import { plane } from './plane.ts'
import { scenery } from './scenery.ts'
import { soup } from './soup.ts'
import { sparks } from './sparks.ts'
import { door } from './tent.ts'
import { trees } from './trees.ts'
import { wind } from './wind.ts'

export const props: Clips[] = [fires, hits, picnic, ringing, soup, sparks, door, wind, trees, scenery, plane, flight, finds]
