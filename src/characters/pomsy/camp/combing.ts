// Pomsy combs the puppy in her lap, stroke by stroke, until a gust of wind comes.
import type { Clips } from '../../../animation/clips.ts'
import type { Tool } from '../../../animation/inverse-kinematics.ts'
import { play } from '../../../animation/rig.ts'
import { fingers, sitting } from '../figure.ts'
import { handsOf } from '../sitting.ts'
import { inBlouse, withDog } from './figure.ts'

/** She lifts her elbow over the puppy. */
const does = handsOf(inBlouse(), { near: { out: [1, 0.3] } })
/** The middle of the comb's teeth. */
const tip: Tool['tip'] = [-9, -26]
const { nearHand, ...figure } = withDog(inBlouse({ mouth: 1, look: 'down' }))
const combed = {
  nearHand,
  inNearHand: { show: 'combcopy', ...fingers.near, middle: [3, 18] as [number, number], scale: 0.85 },
  ...figure,
}

const onHisCrown = does({ near: { tip, at: [2, 56], turn: -62, hand: 81 } }, { head: { turn: -1 } })
const behindHisEar = does({ near: { tip, at: [20, 80], turn: -48, hand: 91 } }, { head: { turn: 3, y: -1 }, held: { turn: 3 } })

export const combing: Clips = {
  /** She combs until the wind reaches her: props/wind.ts says when. */
  baby34sitting_normalcombing: play(combed, sitting, { 0: onHisCrown, 12: behindHisEar, 25: onHisCrown }),
}
