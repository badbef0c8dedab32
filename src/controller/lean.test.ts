import { type HeapProfiler, Session } from 'node:inspector/promises'
import { expect, test } from 'vitest'
import { Tabletop } from './tabletop.ts'
import { toy } from './toy/plan.ts'

test('a tick of a level leaves nothing behind', async () => {
  const table = new Tabletop({ plans: [toy] })
  table.game.flow.startGame()
  table.until(() => table.game.level?.bubbles.baby.shown !== '')
  for (let i = 0; i < 5000; i++) table.game.tick()
  const session = new Session()
  session.connect()
  await session.post('HeapProfiler.startSampling', {
    samplingInterval: 512,
    includeObjectsCollectedByMajorGC: true,
    includeObjectsCollectedByMinorGC: true,
  })
  const ticks = 20_000
  for (let i = 0; i < ticks; i++) table.game.tick()
  const { profile } = await session.post('HeapProfiler.stopSampling')
  const size = ({ selfSize, children }: HeapProfiler.SamplingHeapProfileNode): number =>
    children.reduce((sum, child) => sum + size(child), selfSize)
  // Now and then the baby's mood changes, with a sound.
  expect(size(profile.head) / ticks).toBeLessThan(40)
})
