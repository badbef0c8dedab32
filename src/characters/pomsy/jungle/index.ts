import type { Clips } from '../../../animation/clips.ts'
import { afraid } from './afraid.ts'
import { bananaTime } from './banana.ts'
import { bees } from './bees.ts'
import { boyComes } from './boy.ts'
import { candy } from './candy.ts'
import { dark } from './dark.ts'
import { fire } from './fire.ts'
import { hiding } from './hiding.ts'
import { honey } from './honey.ts'
import { hungry } from './hungry.ts'
import { moods } from './moods.ts'
import { stateClips } from './states.ts'

export const inTheJungle: Clips[] = [
  moods,
  dark,
  fire,
  afraid,
  hiding,
  hungry,
  candy,
  bananaTime,
  bees,
  honey,
  boyComes,
  stateClips,
]
