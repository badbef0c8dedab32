// Every family of clips of the people and animals.
import type { Clips } from '../library/clips.ts'
import { dog } from './dog/index.ts'
import { pomsy } from './pomsy/index.ts'

export const characters: Clips[] = [...pomsy, ...dog]
