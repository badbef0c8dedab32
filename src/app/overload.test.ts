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
    if (ticks && overload.feels(ticks) === 'too fine') return now / 1000
  }
}

test('a slow device is noticed within seconds, a hitch now and then is not', () => {
  expect([60, 30, 25].map((paintings) => felt(paintings))).toEqual([undefined, undefined, undefined])
  expect(felt(60, 30)).toBe(undefined)
  for (const paintings of [5, 10, 18]) expect(felt(paintings)).toBeLessThan(6)
})

test('after a hitch the finer picture comes back, and on a weak machine it is tried more and more seldom', () => {
  const overload = new Overload()
  const tried: number[] = []
  let fine = true
  // Fine pictures take this machine 150 ms, coarse ones no time.
  for (let second = 0; second < 200; ) {
    const late = fine ? 5 : 1
    second += late / 30
    const felt = overload.feels(late)
    if (felt === 'too coarse' && !fine) tried.push(second)
    if (felt) fine = felt === 'too coarse'
  }
  const pauses = tried.slice(1).map((second, i) => Math.round(second - tried[i]))
  expect(tried[0]).toBeLessThan(15)
  expect(pauses.length).toBeGreaterThan(1)
  expect(pauses.every((pause, i) => pause > 1.5 * (pauses[i - 1] ?? tried[0]))).toBe(true)
})

test('the next screen is painted finely at once', () => {
  const overload = new Overload()
  while (overload.feels(6) !== 'too fine');
  expect(overload.newScreen()).toBe(true)
})
