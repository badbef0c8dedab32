import { expect, test } from 'vitest'
import { moving } from './moving.ts'

test('an ear hangs back while the head turns, and comes to rest after it', () => {
  const figure = { head: { show: 'head' }, ear: { show: 'ear', x: 10 } }
  const joints = {
    earlap: { at: 'ear', moves: ['ear'], loose: [2, 0] as [number, number] },
    neck: { at: 'head', moves: ['head', 'earlap'] },
  }
  const [head, ear] = moving(figure, joints, { 0: {}, 6: { neck: 30 }, 20: { neck: 30 } })
  const turn = (layer: typeof head, frame: number) => layer.keys![frame].skew![0]
  expect(turn(ear, 4)).toBeLessThan(turn(head, 4))
  expect(turn(ear, 6)).toBeLessThan(20)
  expect(turn(ear, 10)).toBe(30)
})
