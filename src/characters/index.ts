// Every family of clips of the people and animals.
import type { Clips } from '../library/clips.ts'
import { pomsy } from './pomsy/index.ts'

export const characters: Clips[] = [...pomsy]
