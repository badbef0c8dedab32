import { expect, test, vi } from 'vitest'
import { pictures } from '../stage/film.ts'
import { Stage } from '../stage/stage.ts'
import { Backstage } from './backstage.ts'

const { there, asked } = vi.hoisted(() => ({ there: new Set<string>(), asked: new Set<string>() }))
vi.mock('./pictures.ts', () => ({
  allOpen: () => [...asked].every((id) => there.has(id)),
  open: (id: string) => asked.add(id),
  isOpen: (id: string) => !!asked.add(id) && there.has(id),
  closeAllBut: () => {},
}))

test('a stage waits for all pictures that are seen, but not for ever', () => {
  const stage = new Stage(pictures)
  stage.root.add(stage.play({ layers: [{ show: 'hat' }, { show: 'ghost', hidden: true }, { show: 'shoe' }] }))
  stage.tick()
  vi.useFakeTimers()
  const backstage = new Backstage()
  backstage.expect('Levelup')
  expect(backstage.has(stage.root)).toBe(false)
  expect([...asked]).toEqual(['hat', 'shoe'])
  there.add('hat').add('shoe')
  expect(backstage.has(stage.root)).toBe(true)
  there.delete('shoe')
  expect(backstage.has(stage.root)).toBe(false)
  vi.advanceTimersByTime(5000)
  expect(backstage.has(stage.root)).toBe(true)
  vi.useRealTimers()
})
