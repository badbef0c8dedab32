import { expect, test } from 'vitest'
import { Lead } from './lead.ts'

const finger = (id: number) => ({ x: 0, y: 0, id, kind: 'touch' as const })
const mouse = { x: 0, y: 0, id: 1, kind: 'mouse' as const }

test('the finger that pressed last leads, and a mouse while there is none', () => {
  const lead = new Lead()
  expect([lead.has(mouse), lead.has(finger(5))]).toEqual([true, false])
  lead.press(finger(5))
  lead.press(finger(6))
  expect([lead.has(finger(5)), lead.has(finger(6)), lead.has(mouse)]).toEqual([false, true, false])
  // The resting hand lifts first, then the one that plays.
  expect([lead.end(finger(5)), lead.end(finger(6)), lead.end(finger(6))]).toEqual([false, true, false])
  expect([lead.has(finger(6)), lead.has(mouse)]).toEqual([false, true])
  // It pressed somewhere else.
  expect(lead.end(mouse)).toBe(false)
})
