// Every family of clips in this folder.
import type { Clips } from '../library/clips.ts'
import { cursors } from './hand.ts'
import { hands } from './tips.ts'
import { toyClips } from '../controller/toy/scene.ts'

export const levels: Clips[] = [cursors, hands, toyClips]
