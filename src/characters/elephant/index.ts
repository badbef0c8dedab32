import type { Clips } from '../../animation/clips.ts'
import { parts } from './ears-and-tail.ts'
import { greetings } from './greeting.ts'
import { shower } from './shower.ts'
import { standing } from './standing.ts'
import { stateClips } from './states.ts'
import { walks } from './walks.ts'

export const elephant: Clips[] = [parts, standing, walks, greetings, shower, stateClips]
