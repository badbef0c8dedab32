// All clips of this folder.
import type { Clips } from '../animation/clips.ts'
import { picnic } from './camp-things.ts'
import { fires } from './campfire.ts'
import { cookSmoke } from './cooking-smoke.ts'
import { dishes } from './dishes.ts'
import { creeper } from './elephant-bell.ts'
import { walks } from './elephant-ride.ts'
import { ringing } from './fathers-phone.ts'
import { hits } from './hit-area.ts'
import { honey } from './honey.ts'
import { finds } from './jungle-things.ts'
import { lights } from './lights.ts'
import { noise } from './loud-noise.ts'
import { scenery } from './scenery.ts'
import { creatures } from './small-animals.ts'
import { soup } from './soup.ts'
import { sparks } from './sparks.ts'
import { stickFire } from './stick-fire.ts'
import { door } from './tent.ts'
import { trees } from './trees.ts'
import { villageThings } from './village-things.ts'
import { yard } from './village-yard.ts'
import { wind } from './wind.ts'

export const props: Clips[] = [
  fires,
  hits,
  picnic,
  ringing,
  soup,
  sparks,
  door,
  wind,
  trees,
  scenery,
  finds,
  villageThings,
  dishes,
  yard,
  cookSmoke,
  creeper,
  stickFire,
  honey,
  lights,
  noise,
  creatures,
  walks,
]
