import { expect, test } from 'vitest'
import type { Definition } from './definition.ts'
import { pictures } from './film.ts'
import { Stage } from './stage.ts'

test('who is put down comes from the hand to his place, to the ground last; his shadow lies there already', () => {
  const stage = new Stage(pictures)
  const somebody: Definition = {
    layers: [
      { part: 'arm', name: 'arm', show: 'a', x: 20, y: -30 },
      { part: 'shadow', name: 'shadow', show: 'b', y: 50, grounded: true },
    ],
  }
  const holder = stage.root.add(
    stage.play({
      soft: true,
      frames: 2,
      scripts: { 0: (clip) => clip.stop() },
      layers: [{ name: 'who', show: somebody, on: 1, x: 100, y: 200 }],
    }),
  )
  stage.tick()
  // The finger is a little lower than his place.
  const held = stage.root.add(stage.play(somebody))
  held.x = 160
  held.y = 210
  stage.time.putDown = held
  holder.goto(1)
  stage.time.putDown = undefined

  const seen = Array.from({ length: 6 }, () => {
    stage.tick()
    const [arm, shadow] = ['arm', 'shadow'].map((name) => holder.find(`who.${name}`)!)
    return { x: arm.x, y: arm.y, shadow: [shadow.x, shadow.y] }
  })
  const falling = (values: number[]) => [...values].sort((a, b) => b - a)
  expect(seen[0].x).toBeGreaterThan(55)
  expect(seen.map(({ x }) => x)).toEqual(falling(seen.map(({ x }) => x)))
  expect(seen[0].y).toBeLessThan(-40)
  expect(seen[5]).toMatchObject({ x: 20, y: -30 })
  expect(seen.map(({ shadow }) => shadow)).toEqual(Array(6).fill([0, 50]))
})
