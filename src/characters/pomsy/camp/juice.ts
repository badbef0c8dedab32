// Pomsy drinks her juice through a straw, in four sips.
import type { Clips } from '../../../library/clips.ts'
import { type Figure, over, type Pose, play } from '../../../library/rig.ts'
import { turns } from '../../../library/turns.ts'
import type { Layer } from '../../../stage/definition.ts'
import { drunkUp } from '../../juices.ts'
import { fingers, headParts, sitting } from '../figure.ts'
import { bringing, farHand, inJacket } from './figure.ts'

const straw = bringing([-12, -26])
const holds: Pose = { ...straw(1, 36, 0, 117), ...farHand(-6, 96) }
const sips: Pose = {
  ...straw(0, 35, 3, 121),
  ...farHand(-6, 95),
  head: { turn: 1.7, y: -0.6 },
  lips: { scale: [0.8, 0.9] },
  body: { scale: [1, 1.015] },
}

function drinking(): Figure {
  const figure = inJacket({ look: 'down', mouth: 11 })
  const glass: Layer = { show: 'juiceo', ...fingers.near, scale: [-1.2, 1.2] }
  const things = { nearHand: { ...figure.nearHand, frame: 13 }, inNearHand: glass }
  return over({ ...figure, ...things }, 'nearHand', 'inNearHand', 'nearForearm', ...headParts, 'nearUpperArm', 'farHand')
}

export const juice: Clips = {
  baby34sitting_juice: play(
    drinking(),
    sitting,
    { 0: holds, 8: sips, 16: holds },
    {
      scripts: turns(4, 'juiceCount2', 16, (_, story) => {
        story.stop('drinkSND')
        drunkUp(story, 'pomsyDrink')
        story.ask('juice1', 0)
        story.currentBaby?.goto('normaljacket')
      }),
    },
  ),
}
