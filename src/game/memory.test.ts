import { type HeapProfiler, Session } from 'node:inspector/promises'
import { expect, test } from 'vitest'
import { HeadlessGame } from '../../testing/headless-game.ts'
import { toy } from '../../testing/toy-level/plan.ts'

test('a tick of a level leaves no garbage behind', async () => {
  const headless = new HeadlessGame({ plans: [toy], random: () => 0 })
  headless.game.flow.startGame()
  headless.until(() => headless.game.level?.bubbles.baby.shown !== '')
  const session = new Session()
  session.connect()
  const size = ({ selfSize, children }: HeapProfiler.SamplingHeapProfileNode): number =>
    children.reduce((sum, child) => sum + size(child), selfSize)
  const ticks = 10_000
  const left = async () => {
    await session.post('HeapProfiler.startSampling', {
      samplingInterval: 512,
      includeObjectsCollectedByMajorGC: true,
      includeObjectsCollectedByMinorGC: true,
    })
    for (let i = 0; i < ticks; i++) headless.game.tick()
    const { profile } = await session.post('HeapProfiler.stopSampling')
    return size(profile.head) / ticks
  }
  // Now and then the baby's mood changes, with a sound. On a busy machine it takes a while until all code is optimised.
  const enough = 40
  let least = Infinity
  for (let round = 0; round < 10 && least >= enough; round++) least = Math.min(least, await left())
  expect(least).toBeLessThan(enough)
})
