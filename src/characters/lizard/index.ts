import type { Clips } from '../../library/clips.ts'
import { lizardClips } from './figure.ts'
import { visit } from './visit.ts'

export const lizard: Clips[] = [lizardClips, visit]
