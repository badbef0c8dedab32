// The moods of Pomsy on her mat: a look, a mouth and a sway. They loop until her wrapper shows another one.
import type { Clips } from '../../../library/clips.ts'
import { type Figure, over, type Pose, play } from '../../../library/rig.ts'
import type { Definition, Layer } from '../../../stage/definition.ts'
import type { Face } from '../figure.ts'
import { farHand, inBlouse, inJacket, nearHand, seated, withDog } from './figure.ts'

type Mood = {
  face: Face
  /** How her arms are all the time, and what else is different about her. */
  holds?: Pose
  also?: (figure: Figure) => Figure
  /** Out to a pose and back, in so many frames. */
  way: [out: number, back: number]
  pose: Pose
}
/** Her near arm before her face, her hands on these drawings. */
const hands =
  (near: number, far: number) =>
  (figure: Figure): Figure => {
    const { nearHand, farHand } = figure
    const parts = { ...figure, nearHand: { ...nearHand, frame: near }, farHand: { ...farHand, frame: far } }
    return over(parts, 'nearHand', 'nearForearm', 'nearUpperArm')
  }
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
  crying: {
    face: { look: 'crying', eyes: 0, mouth: 2 },
    holds: { ...nearHand(74, 44), ...farHand(-50, 48) },
    also: hands(1, 1),
    way: [4, 4],
    pose: {
      ...nearHand(68, 50, 160),
      ...farHand(-48, 56),
      head: { turn: 3.5, x: 1 },
      lips: { scale: [1, 0.84] },
      body: { y: -1 },
    },
  },
  laughing: {
    face: { mouth: 1 },
    way: [6, 6],
    pose: { head: { turn: 4.5, y: -1 }, body: { y: -1.2, scale: [1, 1.04] }, nearShoulder: -3 },
  },
  thinking: {
    face: { look: 'thinking' },
    holds: { ...nearHand(22, 52) },
    also: hands(15, 7),
    way: [7, 7],
    pose: { ...nearHand(21, 50), head: { turn: -3.9 } },
  },
} satisfies Record<string, Mood>

export function mood(name: keyof typeof moodsOf, figure: (face: Face) => Figure, own: Face = {}): Definition {
  const { face, holds = {}, also = (it) => it, way, pose }: Mood = moodsOf[name]
  const [out, back] = way
  return play(also(figure({ ...face, ...own })), seated, { 0: holds, [out]: { ...holds, ...pose }, [out + back]: holds })
}
const holdingDog = (face: Face): Figure => withDog(inBlouse(face))

/** Hearts rise on both sides of her face. */
const hearts: Layer[] = [
  { x: -44, y: 22, scale: 0.42, turn: 6 },
  { x: 72, y: 18, scale: [-0.46, 0.46] as [number, number], turn: -8 },
  { x: -34, y: 40, scale: 0.3, turn: -24 },
  { x: 62, y: 38, scale: [-0.34, 0.34] as [number, number], turn: 26 },
].map((place) => ({ show: 'Heart01', ...place }))
const laughing = mood('laughing', inBlouse)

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

  baby34sittingHappy: laughing,
  baby34sittinglaugh: { ...laughing, layers: [...hearts, ...laughing.layers] },
  baby34sittingHappydog: mood('laughing', holdingDog),
  baby34sitting_Cry: mood('crying', inBlouse),
  baby34sitting_Cryjaket: mood('crying', inJacket),
  baby34sitting_thinks: mood('thinking', inJacket),
}
