// Pomsy eats the banana that the monkey has given her.
import type { Clips } from '../../../library/clips.ts'
import type { Tool } from '../../../library/hands.ts'
import { heard } from '../../../library/heard.ts'
import { play } from '../../../library/rig.ts'
import { after, atLast, count } from '../../../library/turns.ts'
import { fingers, inJungle, sitting } from '../figure.ts'
import { chewing, does, farArmUp } from './figure.ts'

/** Its tip goes here, and her fingers under it. */
const banana = (x: number, y: number, turn: number): Tool => ({ tip: [0, -20], at: [x, y], turn, hand: 200 })
const holds = does({ far: banana(-26, 50, -8) })
const bites = does({ far: banana(-2, 36, 15) }, { head: { turn: -5, x: -1, y: 2 } })
const { poses, lips } = chewing(17, 5, 12, holds)

const enough = after(
  2,
  'eatCount',
  atLast((_, story) => {
    story.ask('monkey3', 'laugh')
    story.play('MonkeySound1')
    story.loop('laughSND', 'LaughSound')
    story.currentBaby?.goto('laugh')
  }),
)
const eats = play(
  { inFarHand: { show: 'bananaeat', frame: 1, ...fingers.far, scale: 1.3 }, ...farArmUp(inJungle({ mouth: 1 })) },
  sitting,
  { 0: holds, 9: bites, 11: bites, ...poses, 81: holds },
  {
    changes: { mouth: { 10: { frame: 0 }, ...lips } },
    scripts: {
      0: count('eatCount'),
      81(clip, story) {
        // While she has some more, the monkey eats, too.
        if (story.eatCount < 2) story.ask('monkey3', 'eatcandy')
        enough(clip, story)
      },
    },
  },
)
export const bananaTime: Clips = {
  babysitting_jungle_bananaeat: { ...eats, layers: [heard('eatSND', 'EatSound', [17, 61]), ...eats.layers] },
}
