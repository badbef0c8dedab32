// Every family of clips of the people and animals.
import type { Clips } from '../library/clips.ts'
import { bear } from './bear/index.ts'
import { boy } from './boy/index.ts'
import { water } from './coconuts.ts'
import { dog } from './dog/index.ts'
import { elephant } from './elephant/index.ts'
import { father } from './father/index.ts'
import { hosts } from './hosts/index.ts'
import { lizard } from './lizard/index.ts'
import { monkeys } from './monkeys/index.ts'
import { mother } from './mother/index.ts'
import { pomsy } from './pomsy/index.ts'
import { snake } from './snake/index.ts'

export const characters: Clips[] = [
  ...pomsy,
  ...dog,
  ...elephant,
  ...bear,
  ...lizard,
  ...snake,
  ...monkeys,
  ...mother,
  ...father,
  ...boy,
  ...hosts,
  water,
]
