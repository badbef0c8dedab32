import type { Clips } from '../../animation/clips.ts'
import { actions } from './actions/index.ts'
import { atTheCamp } from './camp/index.ts'
import { carried } from './carried.ts'
import { eyes } from './eyes.ts'
import { face } from './face.ts'
import { inTheJungle } from './jungle/index.ts'
import { running } from './running.ts'
import { stateClips } from './states.ts'
import { atTheTable } from './table/index.ts'
import { waiting } from './waiting/index.ts'

export const pomsy: Clips[] = [
  eyes,
  face,
  ...waiting,
  carried,
  running,
  ...atTheTable,
  stateClips,
  ...atTheCamp,
  ...actions,
  ...inTheJungle,
]
