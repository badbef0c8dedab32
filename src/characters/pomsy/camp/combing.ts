// Pomsy combs the puppy in her lap, stroke by stroke. It takes a gust of wind to end it.
import type { Clips } from '../../../library/clips.ts'
import { type Pose, play } from '../../../library/rig.ts'
import { bringing, fingers, inBlouse, seated, withDog } from './figure.ts'

/** The middle of its teeth. */
const teeth = bringing([-9, -26])
const { nearHand, ...figure } = withDog(inBlouse({ mouth: 1, look: 'down' }))
const combed = { nearHand, inHand: { show: 'combcopy', ...fingers, middle: [3, 18] as [number, number], scale: 0.85 }, ...figure }

const onHisCrown: Pose = { ...teeth(2, 56, -62, 24), head: { turn: -1 } }
const behindHisEar: Pose = { ...teeth(20, 80, -48, 34), head: { turn: 3, y: -1 }, held: { turn: 3 } }

export const combing: Clips = {
  baby34sitting_normalcombing: play(combed, seated, { 0: onHisCrown, 12: behindHisEar, 25: onHisCrown }),
}
