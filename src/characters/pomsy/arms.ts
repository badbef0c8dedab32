// Where standing Pomsy puts her hands: poses by what she reaches for, not by the angles of her joints.
import { forward } from '../../library/forward.ts'
import { around, reach } from '../../library/reach.ts'
import { type Changes, type Figure, over, type Pose } from '../../library/rig.ts'
import type { Key, Layer } from '../../stage/definition.ts'
import { headParts, inTrousers } from './figure.ts'

const short = (v: number) => Math.round(v * 10) / 10

/** Her sleeves end beyond her elbows: a raised forearm begins further out than a hanging one, and the hand is nearer to it. */
type Sleeve = {
  elbow: [x: number, y: number]
  wrist: [x: number, y: number]
  /** To the left of here the elbow points to the right. */
  side: number
}
/** A hand at a point, turned from how it hangs, or else in line with the forearm. Beside her the elbow points down. */
type Hand = (x: number, y: number, turn?: number) => Pose

/** How a figure of hers moves the hand of an arm. */
export function handOf(body: Figure, arm: 'near' | 'far', { elbow, wrist, side }: Sleeve): Hand {
  const [upper, forearm, end] = [`${arm}UpperArm`, `${arm}Forearm`, `${arm}Hand`]
  const moved = (part: string, ...by: [number, number][]) => ({
    ...body[part],
    x: by.reduce((sum, [dx]) => sum + dx, body[part].x!),
    y: by.reduce((sum, [, dy]) => sum + dy, body[part].y!),
  })
  const figure: Figure = { ...body, [forearm]: moved(forearm, elbow), [end]: moved(end, elbow, wrist) }
  return (x, y, turn) => {
    const [shoulder, bend] = reach(figure, [upper, forearm, end], [x, y], x < side ? -1 : 1)
    return {
      [`${arm}Shoulder`]: short(shoulder),
      [`${arm}Elbow`]: { turn: short(bend), x: elbow[0], y: elbow[1] },
      [`${arm}Wrist`]: { turn: turn === undefined ? 0 : short(around(turn - shoulder - bend, 0)), x: wrist[0], y: wrist[1] },
    }
  }
}
const body = inTrousers()
export const nearHand = handOf(body, 'near', { elbow: [2, 6], wrist: [0, 0], side: 56 })
export const farHand = handOf(body, 'far', { elbow: [0, 9], wrist: [5, -6], side: -72 })

/** On these frames her hand is open, with spread fingers: for waving. */
export function openHand(arm: 'nearHand' | 'farHand', from: number, to?: number, figure = body): Changes {
  const { skew = [0, 0], middle, frame } = figure[arm]
  const open: Key = { frame: 24, middle: [0, 13], skew: [skew[0] + 180, skew[1] + 180] }
  return { [arm]: { [from]: open, ...(to ? { [to]: { frame, middle, skew } } : {}) } }
}

/** Her far arm, which hangs behind her, takes hold of something before her on some frames of a clip of this length. */
export function farArm(figure: Figure, on: [from: number, to: number], frames: number): Figure {
  const { 'farForearm in front': forearm, ...parts } = forward(figure, ['farHand', 'farForearm'], on, frames)
  // This sleeve is round where it bends.
  const sleeve: Layer = { ...forearm, show: 'bhandcopy5', middle: [-1.9, -17] }
  return over({ ...parts, 'farForearm in front': sleeve }, ...headParts, 'farHand in front', 'farForearm in front')
}
