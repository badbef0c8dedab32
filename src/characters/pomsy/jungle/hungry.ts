// Pomsy is hungry, and rubs her tummy until she has an idea.
import type { Clips } from '../../../library/clips.ts'
import { type Figure, over, play } from '../../../library/rig.ts'
import { turns } from '../../../library/turns.ts'
import { headParts, inJungle, sitting } from '../figure.ts'
import { armsBent, does } from './figure.ts'

/** Her hands lie on it, under her knees. */
function onTummy(): Figure {
  const figure = armsBent(inJungle({ mouth: 2 }))
  const { nearHand, farHand } = figure
  const hands = { nearHand: { ...nearHand, frame: 6 }, farHand: { ...farHand, frame: 6 } }
  const arms = ['nearHand', 'farHand', 'nearForearm', 'farForearm']
  return over({ ...figure, ...hands }, ...headParts, 'legs', ...arms, 'nearUpperArm')
}
const rests = does({ near: [28, 84, 95], far: [-8, 88, -95] })

export const hungry: Clips = {
  babysitting_jungle_hungry: play(
    onTummy(),
    sitting,
    {
      0: rests,
      5: does({ near: [24, 80, 100], far: [-4, 84, -90] }, { head: { turn: 2 } }),
      10: does({ near: [20, 84, 95], far: [-2, 90, -95] }, { head: { turn: 4, y: 1 }, body: { turn: 1 } }),
      15: does({ near: [24, 89, 90], far: [-5, 93, -100] }, { head: { turn: 2 } }),
      20: rests,
    },
    {
      scripts: turns(2, 'hungryCount', 20, (_, story) => {
        story.showHint('candy')
        story.currentBaby?.goto('think')
      }),
    },
  ),
}
