import { expect, test, vi } from 'vitest'
import { pictures } from '../../testing/clip-transcript.ts'
import { Stage } from '../engine/stage.ts'
import { PicturePreparation } from './picture-preparation.ts'

const { there, asked } = vi.hoisted(() => ({ there: new Set<string>(), asked: new Set<string>() }))
vi.mock('./pictures.ts', () => ({
  allOpen: () => [...asked].every((id) => there.has(id)),
  open: (id: string) => asked.add(id),
  isOpen: (id: string) => !!asked.add(id) && there.has(id),
  closeAllBut: () => {},
}))

test('the stage waits for all visible pictures, but not for ever', () => {
  const stage = new Stage(pictures)
  stage.root.add(stage.play({ layers: [{ show: 'hat' }, { show: 'ghost', hidden: true }, { show: 'shoe' }] }))
  stage.tick()
  vi.useFakeTimers()
  const preparation = new PicturePreparation()
  preparation.expect('Levelup')
  expect(preparation.has(stage.root)).toBe(false)
  expect([...asked]).toEqual(['hat', 'shoe'])
  there.add('hat').add('shoe')
  expect(preparation.has(stage.root)).toBe(true)
  there.delete('shoe')
  expect(preparation.has(stage.root)).toBe(false)
  vi.advanceTimersByTime(5000)
  expect(preparation.has(stage.root)).toBe(true)
  vi.useRealTimers()
})
