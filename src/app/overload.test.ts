import { expect, test } from 'vitest'
import { Overload } from './overload.ts'
import { TickClock } from './tick-clock.ts'

/** After how many seconds it is noticed that each painting takes so long. */
function felt(paintings: number, hitches = 0): number | undefined {
  const [tickClock, overload] = [new TickClock(), new Overload()]
  let now = 0
  for (let i = 0; i < 20 * paintings; i++) {
    now += 1000 / paintings + (hitches && i % hitches === 0 ? 150 : 0)
    const ticks = tickClock.due(now)
    if (ticks && overload.feels(ticks)) return now / 1000
  }
}

test('a slow device is noticed within seconds, a hitch now and then is not', () => {
  expect([60, 30, 25].map((paintings) => felt(paintings))).toEqual([undefined, undefined, undefined])
  expect(felt(60, 30)).toBe(undefined)
  for (const paintings of [5, 10, 18]) expect(felt(paintings)).toBeLessThan(6)
})
