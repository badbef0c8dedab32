import { expect, test } from 'vitest'
import { type Cast, good, orders, witness } from '../witness.ts'

const cast: Cast = {
  Pomsy: ['_50', '1 0'],
  // Never in two dresses: the new one hangs on the leaves that hide her until she comes out in it.
  'her jacket': ['_122', '1 0'],
  'her dress': ['_237', '0 1 0'],
  'the dress on the leaves, and its shade': ['Bitmap121', '2 0'],
  boy: ['_161', '1 0'],
  mother: ['_244', '1'],
  father: ['_208', '1'],
  puppy: ['_22', '0 1 0'],
  // One bathes Pomsy, one comes to carry them home.
  elephants: ['Bitmap82', '1 2 1'],
  lizard: ['_233', '0 1 0'],
  stick: ['Bitmap90', '1 0 1'],
  drums: ['_224', '2'],
  coconuts: ['_240', '3'],
  rattle: ['_227', '1 0'],
}

test.each(orders)('order %i: the signs lead to the end, and everybody is there once on every tick', (order) => {
  expect(witness(3, order, 16, cast)).toEqual(good(cast))
})
