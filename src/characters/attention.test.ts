import { expect, test } from 'vitest'
import { ClipHarness } from '../../testing/clip-harness.ts'
import type { Node } from '../engine/node.ts'

const shows = (thing: Node, symbol: string): boolean =>
  thing.shown && (thing.layer?.show === symbol || thing.things.some((inner) => inner && shows(inner, symbol)))
const shut = 'Symbol28copy6'

test.each([
  ['nothing', 'Eyeblink002', {}],
  ['her father, who talks', 'Eyeblink002tcher', { dad: 'talk' }],
])('Pomsy sees %s, and goes on blinking at her own pace', (_, eye, others) => {
  const { clip, ...pomsy } = new ClipHarness('Babystnd34normal', { others }).ticks(6)
  expect(shows(clip, eye)).toBe(true)
  const lids = Array.from({ length: 130 }, () => {
    pomsy.stage.tick()
    return shows(clip, shut)
  })
  const blinks = lids.flatMap((down, tick) => (down && !lids[tick - 1] ? [tick] : []))
  const pauses = blinks.slice(1).map((tick, i) => tick - blinks[i])
  expect(pauses.length).toBeGreaterThan(1)
  expect(new Set(pauses).size).toBe(1)
})
