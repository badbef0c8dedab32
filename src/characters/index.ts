// Every family of clips of the people and animals.
import type { Clips } from '../library/clips.ts'
import { bear } from './bear/index.ts'
import { dog } from './dog/index.ts'
import { father } from './father/index.ts'
import { lizard } from './lizard/index.ts'
import { monkeys } from './monkeys/index.ts'
import { mother } from './mother/index.ts'
import { pomsy } from './pomsy/index.ts'
import { snake } from './snake/index.ts'

export const characters: Clips[] = [...pomsy, ...dog, ...bear, ...lizard, ...snake, ...monkeys, ...mother, ...father]
