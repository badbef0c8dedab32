import { expect, test } from 'vitest'
import { keyframes } from '../../animation/keyframes.ts'
import { farHand, nearHand } from './arms.ts'
import { inTrousers, upright } from './figure.ts'

test.each([
  ['nearHand', nearHand, -14, 86],
  ['nearHand', nearHand, 100, 40],
  ['nearHand', nearHand, 46, 20],
  ['farHand', farHand, -46, 92],
  ['farHand', farHand, -104, 40],
  ['farHand', farHand, -26, 58],
] as const)('her %s gets where it should: %s %i, %i', (name, hand, x, y) => {
  const figure = inTrousers()
  const layer = keyframes(figure, upright, { 0: hand(x, y) })[Object.keys(figure).indexOf(name)]
  expect(Math.hypot(layer.x! - x, layer.y! - y)).toBeLessThan(1)
})
