// Standing Pomsy with a stick in her fist.
import type { Figure } from '../../library/rig.ts'

const grip = 22.6
const turned = ([kx, ky]: [number, number]): [number, number] => [kx + grip, ky + grip]

/** Her near hand closes over the stick, which lies across her. */
export function withStick(figure: Figure): Figure {
  const { nearHand, nearForearm, ...others } = figure
  const hand = { ...nearHand, x: nearHand.x! - 12, skew: turned(nearHand.skew!), frame: 1 }
  const forearm = { ...nearForearm, y: nearForearm.y! + 12, skew: turned(nearForearm.skew!) }
  const names = Object.keys(others)
  const at = names.indexOf('face') + 1
  const some = (from: number, to?: number) => Object.fromEntries(names.slice(from, to).map((name) => [name, others[name]]))
  return {
    ...some(0, at),
    nearHand: hand,
    stick: { show: 'stickcopy5', x: -8.5, y: 125.4, turn: -9.8, scale: 1.21 },
    nearForearm: forearm,
    ...some(at),
  }
}
