import type { Clips } from '../../animation/clips.ts'
import { lizardClips } from './figure.ts'
import { visit } from './visit.ts'

export const lizard: Clips[] = [lizardClips, visit]
