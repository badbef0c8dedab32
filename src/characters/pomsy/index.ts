import type { Clips } from '../../library/clips.ts'
import { eyes } from './eyes.ts'
import { face } from './face.ts'
import { moods } from './moods.ts'

export const pomsy: Clips[] = [eyes, face, moods]
