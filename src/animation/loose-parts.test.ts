import { expect, test } from 'vitest'
import { keyframes } from './keyframes.ts'
import type { Poses } from './rig.ts'

/** How far an ear is turned on these frames, while the head moves so. */
const ear = (head: Poses, ...frames: number[]): number[] => {
  const [, layer] = keyframes(
    { head: { show: 'head' }, ear: { show: 'ear', x: 10 } },
    { earlap: { at: 'ear', moves: ['ear'], loose: [2, 0] }, neck: { at: 'head', moves: ['head', 'earlap'] } },
    head,
  )
  return frames.map((frame) => (frame ? layer.keys![frame] : layer).skew![0])
}

test('an ear follows the head with a delay, and comes to rest after it', () => {
  const [before, turning, turned, after] = ear({ 0: {}, 6: { neck: 30 }, 20: { neck: 30 } }, 0, 4, 6, 10)
  expect(before).toBe(0)
  expect(turning).toBeLessThan(5)
  expect(turned).toBeLessThan(20)
  expect(after).toBe(30)
})

test('if a movement ends as it began, an ear swings on when it is repeated', () => {
  const [begins, ends] = ear({ 0: {}, 10: { neck: 30 }, 20: {} }, 0, 20)
  expect([begins, begins > 1]).toEqual([ends, true])
})
