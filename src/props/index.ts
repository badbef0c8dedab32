// Every family of clips in this folder.
import type { Clips } from '../library/clips.ts'
import { noise } from './burst.ts'
import { fires } from './campfire.ts'
import { cookSmoke } from './cooksmoke.ts'
import { creatures } from './creatures.ts'
import { creeper } from './creeper.ts'
import { dishes } from './dishes.ts'
import { finds } from './finds.ts'
import { flight } from './flight.ts'
import { hits } from './hit.ts'
import { honey } from './honey.ts'
import { lights } from './lights.ts'
import { ringing } from './phone.ts'
import { picnic } from './picnic.ts'
import { plane } from './plane.ts'
import { scenery } from './scenery.ts'
import { soup } from './soup.ts'
import { sparks } from './sparks.ts'
import { stickFire } from './stickfire.ts'
import { door } from './tent.ts'
import { trees } from './trees.ts'
import { walks } from './walk.ts'
import { wind } from './wind.ts'
import { yard } from './yard.ts'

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
  plane,
  flight,
  finds,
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
