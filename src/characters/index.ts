// All clips of people and animals, except for those in props/small-animals.ts.
import type { Clips } from '../animation/clips.ts'
import { bear } from './bear/index.ts'
import { boy } from './boy/index.ts'
import { boysParents } from './boys-parents/index.ts'
import { dog } from './dog/index.ts'
import { water } from './drinking-coconuts.ts'
import { elephant } from './elephant/index.ts'
import { father } from './father/index.ts'
import { lizard } from './lizard/index.ts'
import { monkeys } from './monkey/index.ts'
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
  ...boysParents,
  water,
]
