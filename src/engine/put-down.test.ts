import { expect, test } from 'vitest'
import { pictures } from '../../testing/clip-transcript.ts'
import type { Definition } from './definition.ts'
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

test('who is put down on somebody comes there, too; what shows him afterwards is only a picture', () => {
  const stage = new Stage(pictures)
  const rider: Definition = { layers: [{ part: 'arm', name: 'arm', show: 'a', x: 20, y: -30 }] }
  const appears = (there: Definition): Definition => ({
    soft: true,
    frames: 2,
    scripts: { 0: (clip) => clip.stop() },
    layers: [{ name: 'there', show: there, on: 1 }],
  })
  const carrier: Definition = {
    layers: [
      { part: 'rider', name: 'rider', show: rider },
      { part: 'back', show: 'b' },
    ],
  }
  const [mount, bubble] = [carrier, rider].map((there) => stage.root.add(stage.play(appears(there))))
  const held = stage.root.add(stage.play(rider))
  stage.tick()
  stage.time.putDown = held
  mount.goto(1)
  bubble.goto(1)
  expect([mount.find('there.rider.arm')!.y, bubble.find('there.arm')!.y]).toEqual([expect.closeTo(-41.2), -30])
})
