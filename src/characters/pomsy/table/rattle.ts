// Pomsy at the table with the rattle in her raised hand.
import type { Figure } from '../../../animation/rig.ts'
import { armBefore, atTable, type Face } from '../figure.ts'

export function withRattle(face: Face = {}): Figure {
  const figure = atTable(face)
  const raised: Figure = {
    ...figure,
    nearHand: { ...figure.nearHand, x: -14.5, y: 72.1, skew: [76.6, -103.4], frame: 13 },
    nearForearm: { ...figure.nearForearm, x: 38.2, y: 84.9, skew: [92.2, -87] },
    nearUpperArm: { ...figure.nearUpperArm, x: 36.8, y: 29.7, skew: [13.6, -166.4] },
    rattle: { show: 'raitelsdcopy', x: -28, y: 59, turn: -35.6 },
  }
  return armBefore(raised, ['rattle'])
}
