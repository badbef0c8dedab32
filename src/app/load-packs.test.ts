import { expect, test } from 'vitest'
import { loadAll } from './load-packs.ts'

test('loads at most 6 at once, skips what fails, and counts to 100', async () => {
  let [now, most] = [0, 0]
  const told: number[] = []
  const sizes = Array.from({ length: 59 }, (_, i) => 1 + i * 1000)
  const read = async (address: string, come: (bytes: number) => void) => {
    most = Math.max(most, ++now)
    come(300)
    await new Promise((done) => setTimeout(done, Number(address) % 3))
    now--
    if (Number(address) % 10 === 0) throw new Error('not there')
    return new ArrayBuffer(sizes[Number(address)])
  }
  const packs = await Promise.all(loadAll(Object.keys(sizes), sizes, read, (percent) => told.push(percent)))
  expect(packs.filter(Boolean).length).toBe(53)
  expect(most).toBe(6)
  expect(told[0]).toBe(0)
  expect(told.every((percent, i) => i === 0 || percent > told[i - 1])).toBe(true)
  expect(told[told.length - 1]).toBe(100)
})

test('parts of a pack count, too, and only once if it is asked for again', async () => {
  const told: number[] = []
  const read = async (_: string, come: (bytes: number) => void) => {
    for (const bytes of [250, 500, 100, 500, 999]) come(bytes)
    return new ArrayBuffer(1000)
  }
  await Promise.all(loadAll(['a'], [1000], read, (percent) => told.push(percent)))
  expect(told).toEqual([25, 50, 99.9, 100])
})
