import type { Clips } from '../../library/clips.ts'
import { lap } from './lap.ts'

export const dog: Clips[] = [lap]
