// Standing Pomsy with a stick in her fist.
import { between, type Figure } from '../../animation/rig.ts'

const grip = 22.6
const turned = ([kx, ky]: [number, number]): [number, number] => [kx + grip, ky + grip]

/** Her near hand closes over the stick, which lies across her. */
export const withStick = ({ nearHand, nearForearm, ...figure }: Figure): Figure =>
  between(figure, {
    face: {
      nearHand: { ...nearHand, x: nearHand.x! - 12, skew: turned(nearHand.skew!), frame: 1 },
      stick: { show: 'stickcopy5', x: -8.5, y: 125.4, turn: -9.8, scale: 1.21 },
      nearForearm: { ...nearForearm, y: nearForearm.y! + 12, skew: turned(nearForearm.skew!) },
    },
  })
