// Sitting Pomsy, on her mat at the camp and on her rock in the jungle: what her hands do, and how she feels.
import { type Arm, type Hand, handling, type Tool } from '../../library/hands.ts'
import { type Figure, over, type Pose, play } from '../../library/rig.ts'
import type { Definition } from '../../stage/definition.ts'
import { type Face, sitting } from './figure.ts'

const arm = (side: 'near' | 'far', out: Arm['out'], sweep: number): Arm => ({
  parts: [`${side}UpperArm`, `${side}Forearm`, `${side}Hand`],
  joints: [`${side}Shoulder`, `${side}Elbow`, `${side}Wrist`],
  out,
  sweep,
  grip: `${side}Grip`,
})
/** Poses by what the hands do. A hand is turned from how it lies in her lap. Her near elbow may go elsewhere than down. */
export const handsOf = (figure: Figure, out: Arm['out'] = [0.5, 1]) =>
  handling(figure, sitting, { near: arm('near', out, 60), far: arm('far', [-0.5, 1], 0) })
type Hands = { near?: Hand | Tool; far?: Hand | Tool }

/** Her near arm before her face, her hands on these drawings. */
const before =
  (near: number, far: number) =>
  (figure: Figure): Figure => {
    const { nearHand, farHand } = figure
    const parts = { ...figure, nearHand: { ...nearHand, frame: near }, farHand: { ...farHand, frame: far } }
    return over(parts, 'nearHand', 'nearForearm', 'nearUpperArm')
  }

type Mood = {
  face: Face
  /** What is different about her. */
  also?: (figure: Figure) => Figure
  /** Out to a pose and back, in so many frames. */
  way: [out: number, back: number]
  pose: Pose
  /** Where her hands are, and where they go, if they don't rest in her lap. */
  hands?: [rest: Hands, pose: Hands]
}
const moods = {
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
    also: before(1, 1),
    way: [4, 4],
    pose: { head: { turn: 3.5, x: 1 }, lips: { scale: [1, 0.84] }, body: { y: -1 } },
    hands: [
      { near: [74, 44], far: [-50, 48] },
      { near: [68, 50, 160], far: [-48, 56] },
    ],
  },
  laughing: {
    face: { mouth: 1 },
    way: [6, 6],
    pose: { head: { turn: 4.5, y: -1 }, body: { y: -1.2, scale: [1, 1.04] }, nearShoulder: -3 },
  },
  thinking: {
    face: { look: 'thinking' },
    also: before(15, 7),
    way: [7, 7],
    pose: { head: { turn: -3.9 } },
    hands: [{ near: [22, 52] }, { near: [21, 50] }],
  },
} satisfies Record<string, Mood>

/** A mood loops until her wrapper shows another one. */
export function mood(name: keyof typeof moods, wears: (face: Face) => Figure, own: Face = {}): Definition {
  const { face, also = (it) => it, way, pose, hands = [{}, {}] }: Mood = moods[name]
  const [out, back] = way
  const figure = wears({ ...face, ...own })
  const does = handsOf(figure)
  const rest = does(hands[0])
  return play(also(figure), sitting, { 0: rest, [out]: { ...rest, ...does(hands[1], pose) }, [out + back]: rest })
}
