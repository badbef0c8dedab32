import type { Clips } from '../../library/clips.ts'
import { greetings } from './greeting.ts'
import { parts } from './parts.ts'
import { shower } from './shower.ts'
import { standing } from './standing.ts'
import { walks } from './walks.ts'
import { wrappers } from './wrappers.ts'

export const elephant: Clips[] = [parts, standing, walks, greetings, shower, wrappers]
