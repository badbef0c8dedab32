// Something moves in the dark: she looks about her and trembles, her hands before her chest.
import type { Clips } from '../../../library/clips.ts'
import { type Figure, over, type Pose, play } from '../../../library/rig.ts'
import { handOf } from '../arms.ts'
import { type Face, headParts, inJungle, sitting } from '../figure.ts'

function handsBeforeHer(face: Face): Figure {
  const figure = inJungle(face)
  const { nearHand, farHand, nearForearm, farForearm, nearUpperArm, farUpperArm } = figure
  const arms: Figure = {
    nearHand: { ...nearHand, frame: 2 },
    farHand: { ...farHand, frame: 2 },
    nearForearm: { ...nearForearm, show: 'bhandcopy5' },
    farForearm: { ...farForearm, show: 'bhandcopy5' },
    nearUpperArm: { ...nearUpperArm, show: 'barmcopy5' },
    farUpperArm: { ...farUpperArm, show: 'barmcopy6' },
  }
  return over({ ...figure, ...arms }, ...headParts, 'nearHand', 'farHand', 'nearForearm', 'farForearm', 'nearUpperArm')
}
const figure = handsBeforeHer({ look: 'watchingTense', mouth: 2 })
const near = handOf(figure, 'near', { elbow: [1, 3], wrist: [0, 0], side: 66 })
const far = handOf(figure, 'far', { elbow: [0, 0], wrist: [0, 0], side: -30 })

const holds: Pose = { ...near(24, 78), ...far(6, 80) }
const shakes: Pose = { ...near(25, 76), ...far(7, 82), lips: { y: -0.8, scale: [1, 0.94] } }
/** Her head sways on while hands and lips jump from one pose to the other. */
const trembles = Object.fromEntries(
  Array.from({ length: 25 }, (_, frame) => {
    const out = frame < 12 ? frame / 11 : (24 - frame) / 13
    const turn = 2.6 * out * out * (3 - 2 * out)
    return [frame, { ...(frame % 6 < 3 ? holds : shakes), head: turn }]
  }),
)

export const afraid: Clips = { babysitting_jungle_afraid: play(figure, sitting, trembles) }
