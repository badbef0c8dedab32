import type { Clips } from '../../library/clips.ts'
import { actions } from './actions/index.ts'
import { atTheCamp } from './camp/index.ts'
import { carried } from './carried.ts'
import { eyes } from './eyes.ts'
import { face } from './face.ts'
import { inTheJungle } from './jungle/index.ts'
import { running } from './running.ts'
import { atTheTable } from './table/index.ts'
import { waiting } from './waiting/index.ts'
import { wrappers } from './wrappers.ts'

export const pomsy: Clips[] = [
  eyes,
  face,
  ...waiting,
  carried,
  running,
  ...atTheTable,
  wrappers,
  ...atTheCamp,
  ...actions,
  ...inTheJungle,
]
