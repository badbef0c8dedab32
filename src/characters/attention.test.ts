import { expect, test } from 'vitest'
import { ClipHarness, type Setting } from '../../testing/clip-harness.ts'
import type { Node } from '../engine/node.ts'

const shows = (thing: Node, symbol: string): boolean =>
  thing.shown && (thing.layer?.show === symbol || thing.things.some((inner) => inner && shows(inner, symbol)))

test.each<[what: string, who: string, eyes: string, shut: string, setting: Setting]>([
  ['Pomsy sees nothing', 'Babystnd34normal', 'Eyeblink002', 'Symbol28copy6', {}],
  ['Pomsy sees her father, who talks', 'Babystnd34normal', 'Eyeblink002tcher', 'Symbol28copy6', { others: { dad: 'talk' } }],
  [
    'Pomsy looks at the puppy for whom she waits',
    'baby34sitting_normal',
    'Eyeblink002mom',
    'Symbol28copy6',
    { others: { dog1: 'normal' }, wish: 'h_dog', memory: { isWaiting: true } },
  ],
  [
    'mother worries about Pomsy, who sobs',
    'Mom_normal',
    'motherWorried',
    'Symbol170copy3',
    { role: 'mom', others: { pomsy: 'sobbing' } },
  ],
])('%s, and goes on blinking at her own pace', (_, who, eyes, shut, setting) => {
  const { clip, ...scene } = new ClipHarness(who, setting).ticks(6)
  expect(shows(clip, eyes)).toBe(true)
  const lids = Array.from({ length: 130 }, () => {
    scene.stage.tick()
    return shows(clip, shut)
  })
  const blinks = lids.flatMap((down, tick) => (down && !lids[tick - 1] ? [tick] : []))
  const pauses = blinks.slice(1).map((tick, i) => tick - blinks[i])
  expect(pauses.length).toBeGreaterThan(1)
  expect(new Set(pauses).size).toBe(1)
})
