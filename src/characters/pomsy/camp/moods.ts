// The moods of Pomsy on her mat: a look, a mouth and a sway. They loop until her wrapper shows another one.
import type { Clips } from '../../../library/clips.ts'
import { type Figure, type Pose, play, sway } from '../../../library/rig.ts'
import type { Definition } from '../../../stage/definition.ts'
import type { Face } from '../figure.ts'
import { inBlouse, inJacket, seated, withDog } from './figure.ts'

type Mood = { face: Face; way: [out: number, back: number]; pose: Pose }
const moodsOf = {
  calm: { face: {}, way: [11, 12], pose: { head: { turn: 2, x: 1 }, body: { scale: [1, 1.008] } } },
  watching: {
    face: { look: 'watching', mouth: 1 },
    way: [13, 14],
    pose: { head: { turn: 1.6, x: 1, y: -0.6 }, body: { y: -0.6, scale: [1, 1.015] } },
  },
  tense: {
    face: { look: 'watchingTense', mouth: 3 },
    way: [13, 14],
    pose: { head: { turn: 1.6, x: 1, y: 0.6 }, body: { y: -0.6, scale: [1, 1.015] } },
  },
  sobbing: {
    face: { look: 'sobbing', mouth: 3 },
    way: [9, 9],
    pose: { head: { turn: 5.4, x: 1, y: 1 }, body: { scale: [1, 1.02] }, lips: { scale: [1, 0.88] } },
  },
  laughing: { face: { mouth: 1 }, way: [6, 6], pose: { head: { turn: 3.9, y: -0.5 }, body: { scale: [1, 1.03] } } },
} satisfies Record<string, Mood>

export const mood = (name: keyof typeof moodsOf, figure: (face: Face) => Figure, own: Face = {}): Definition => {
  const { face, way, pose }: Mood = moodsOf[name]
  return play(figure({ ...face, ...own }), seated, sway(...way, pose))
}
const holdingDog = (face: Face): Figure => withDog(inBlouse(face))

export const moods: Clips = {
  baby34sitting_normal: mood('calm', inBlouse),
  baby34sitting_normaljaket: mood('calm', inJacket),
  baby34sitting_normaldog: mood('calm', holdingDog),
  baby34sitting_normallookmom: mood('calm', inJacket, { look: 'toMother' }),
  baby34sitting_normaljaketlookbowl: mood('calm', inJacket, { look: 'downAside' }),
  baby34sitting_dadlook: mood('calm', inJacket, { look: 'beside' }),

  baby34sittingwacth: mood('watching', inBlouse),
  baby34sittingwacthjaket: mood('watching', inJacket),
  baby34sittingwacthdog: mood('watching', holdingDog),
  baby34sittingtensewacth: mood('tense', inBlouse),
  baby34sittingtensewacthjaket: mood('tense', inJacket),
  baby34sittingtensewacthdog: mood('tense', holdingDog),
  baby34sittingsobbing: mood('sobbing', inBlouse),
  baby34sittingsobbingjaket: mood('sobbing', inJacket),
  baby34sittingsobbingdog: mood('sobbing', holdingDog),

  baby34sittingHappy: mood('laughing', inBlouse),
  baby34sittingHappydog: mood('laughing', holdingDog),
}
