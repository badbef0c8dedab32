// Pomsy at the table with the rattle in her raised hand.
import type { Figure } from '../../../animation/rig.ts'
import { armBefore, atTable, type Face } from '../figure.ts'

export function withRattle(face: Face = {}): Figure {
  const figure = atTable(face)
  const raised: Figure = {
    ...figure,
    nearHand: { ...figure.nearHand, x: -9.5, y: 74.5, skew: [76.6, -103.4], frame: 13 },
    nearForearm: { ...figure.nearForearm, x: 35.2, y: 86.6, skew: [92.2, -87] },
    nearUpperArm: { ...figure.nearUpperArm, x: 36.8, y: 29.7, skew: [13.6, -166.4] },
    rattle: { show: 'raitelsdcopy', x: -23, y: 61.4, turn: -35.6 },
  }
  return armBefore(raised, ['rattle'])
}
