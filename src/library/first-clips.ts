// The clips of the welcome screen and of the pages that it leads to. The game begins with them; all others are read later.
import { standing as bear } from '../characters/bear/standing.ts'
import { eyes as boysEyes } from '../characters/boy/eyes.ts'
import { stands as monkey } from '../characters/monkey/standing.ts'
import { eyes } from '../characters/pomsy/eyes.ts'
import { afraid } from '../characters/pomsy/jungle/afraid.ts'
import { snake } from '../characters/snake/index.ts'
import { lights } from '../props/lights.ts'
import { scenery } from '../props/scenery.ts'
import { creatures } from '../props/small-animals.ts'
import { screens } from '../screens/index.ts'
import { add } from './shelf.ts'

add([...screens, lights, scenery, creatures, afraid, eyes, boysEyes, bear, monkey, ...snake])

export { library } from './shelf.ts'
