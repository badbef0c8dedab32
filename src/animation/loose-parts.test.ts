import { expect, test } from 'vitest'
import { keyframes } from './keyframes.ts'

test('an ear follows the head with a delay, and comes to rest after it', () => {
  const [, ear] = keyframes(
    { head: { show: 'head' }, ear: { show: 'ear', x: 10 } },
    { earlap: { at: 'ear', moves: ['ear'], loose: [2, 0] }, neck: { at: 'head', moves: ['head', 'earlap'] } },
    { 0: {}, 6: { neck: 30 }, 20: { neck: 30 } },
  )
  const [turning, turned, after] = [4, 6, 10].map((frame) => ear.keys![frame].skew![0])
  expect(turning).toBeLessThan(5)
  expect(turned).toBeLessThan(20)
  expect(after).toBe(30)
})
