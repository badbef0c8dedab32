// Something moves in the dark: she looks around and trembles, her hands in front of her chest.
import type { Clips } from '../../../animation/clips.ts'
import { beats, each } from '../../../animation/frames.ts'
import { type Pose, play } from '../../../animation/rig.ts'
import { inJungle, sitting } from '../figure.ts'
import { does, handsBeforeHer, huddles } from './figure.ts'

const shakes: Pose = { ...does({ near: [25, 78, 116], far: [1, 89, -116] }), lips: { y: -0.8, scale: [1, 0.94] } }
/** Her head moves smoothly, while hands and lips jump between the poses. */
const trembles = each(beats(0, 1, 25), (frame) => {
  const out = frame < 12 ? frame / 11 : (24 - frame) / 13
  return { [frame]: { ...(frame % 6 < 3 ? huddles : shakes), head: 2.6 * out * out * (3 - 2 * out) } }
})

export const afraid: Clips = {
  /** Until whoever frightens her is there: monkey/arrival.ts, monkey/leaps.ts, elephant/walks.ts. */
  babysitting_jungle_afraid: play(handsBeforeHer(inJungle({ look: 'watchingTense', mouth: 2 })), sitting, trembles),
}
