import { expect, test } from 'vitest'
import { apply } from './filter.ts'

test('A blur spreads a dot alike to all sides, in its own colour, and not around the border', () => {
  const [width, height] = [9, 7]
  const pixels = new Uint8ClampedArray(4 * width * height)
  const dot = (x: number, y: number) => pixels.subarray(4 * (y * width + x), 4 * (y * width + x + 1))
  dot(8, 3).set([200, 100, 0, 255])
  apply({ blur: [2, 2] }, pixels, width, height, 1)
  const [red, green, blue, alpha] = dot(7, 3)
  expect([red, green, blue]).toEqual([200, 100, 0])
  expect(alpha).toBeGreaterThan(20)
  expect(alpha).toBeLessThan(dot(8, 3)[3])
  expect([dot(8, 2)[3], dot(8, 4)[3]]).toEqual([alpha, alpha])
  expect([dot(0, 3)[3], dot(0, 4)[3]]).toEqual([0, 0])
})
