import { expect, test } from 'vitest'
import { Silence, Sounds } from './sounds.ts'
import { Stage } from './stage.ts'

test('a loop ends with its handle, with the next one there, and with its owner', () => {
  const player = new Silence()
  const sounds = new Sounds<'rain' | 'wind', 'weather' | 'other'>(player)
  const loops = () => [...player.loops].map(({ sound }) => sound)
  const stage = new Stage({ clip: () => undefined, size: () => undefined })
  const holder = stage.root.add(stage.play({ layers: [{ show: { layers: [] }, name: 'cloud' }] }))
  stage.tick()
  const cloud = holder.find('cloud')

  sounds.loop('weather', 'rain')
  sounds.loop('weather', 'wind')
  expect(loops()).toEqual(['wind'])
  sounds.once('weather', 'rain')
  expect(loops()).toEqual([])
  sounds.loop('weather', 'rain', cloud)
  sounds.loop('other', 'wind')
  sounds.tick()
  expect(loops()).toEqual(['rain', 'wind'])
  // When its holder goes, the cloud goes with it.
  stage.root.remove(holder)
  sounds.tick()
  expect(loops()).toEqual(['wind'])
  sounds.stop('weather', 'other', 'other')
  expect(loops()).toEqual([])
})

test('if two clips play the same sound, each is heard until its clip leaves', () => {
  const player = new Silence()
  const sounds = new Sounds<'gulps', 'drink'>(player)
  const stage = new Stage({ clip: () => undefined, size: () => undefined })
  const [father, son] = [0, 1].map(() => stage.root.add(stage.play({ layers: [] })))
  // The son begins anew.
  for (const drinker of [father, son, son]) sounds.loop('drink', 'gulps', drinker)
  sounds.tick()
  expect(player.loops.size).toBe(2)
  stage.root.remove(father)
  sounds.tick()
  expect(player.loops.size).toBe(1)
  sounds.stop('drink')
  expect(player.loops.size).toBe(0)
})
