// Every family of clips in this folder.
import type { Clips } from '../library/clips.ts'

export const levels: Clips[] = []
