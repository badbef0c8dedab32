import { expect, test } from 'vitest'
import { Stage } from '../engine/stage.ts'
import { Menu } from './menu.ts'

const square = { layers: [{ show: [{ outline: 'M-50 -50h100v100h-100z', fill: '#000' }] }] }
/** Where fingers touch: on one of two buttons, at the edge of the first, just beside it, or far from both. */
const places = { play: 100, rim: 149, 'just off': 158, nowhere: 220, settings: 400 }

function menu() {
  const stage = new Stage({ clip: () => undefined, size: () => undefined })
  const screen = stage.root.add(
    stage.play({
      layers: [
        { show: square, name: 'play', x: places.play, y: 100 },
        { show: square, name: 'settings', x: places.settings, y: 100, scale: [-0.8, 0.8] },
        { show: square, name: 'padlock', x: 600, y: 100 },
      ],
    }),
  )
  stage.tick()
  const done: string[] = []
  const does = Object.fromEntries(['play', 'settings', 'aside'].map((name) => [name, () => done.push(name)]))
  const buttons = new Menu(stage, screen, { ...does, padlock: does.play })
  /** Each step is a finger, what it does, and where. */
  const fingers = (steps: string) => {
    for (const step of steps.split(', ')) {
      const [, id, act, place] = step.match(/^(\d) (\w+) ?(.*)$/)!
      const x = places[place as keyof typeof places]
      buttons[act as 'press' | 'move' | 'release' | 'cancel']({ x, y: 100, id: Number(id), kind: 'touch' })
      stage.tweens.advance(100)
    }
    return done.join(' ')
  }
  const size = (name: string) => Number(screen.find(name)!.scale.toFixed(2))
  return { stage, buttons, fingers, size }
}

test.each([
  ['a tap', '1 press play, 1 release play', 'play'],
  ['a palm comes and stays', '1 press play, 2 press nowhere, 1 release play, 2 release nowhere', 'play'],
  ['a palm comes and goes', '1 press play, 2 press nowhere, 2 release nowhere, 1 release play', 'play'],
  ['a palm was there before', '2 press nowhere, 1 press settings, 1 release settings, 2 release nowhere', 'settings'],
  ['a thumb rests on another button', '2 press settings, 1 press play, 1 release play', 'play'],
  ['two fingers on one button', '1 press play, 2 press play, 2 release play, 1 release play', 'play'],
  ['it lifts just off the rim, which has yielded', '1 press rim, 1 move just off, 1 release just off', 'play'],
  ['it slides off', '1 press play, 1 move nowhere, 1 release nowhere', ''],
  ['it slides off and comes back', '1 press play, 1 move nowhere, 1 move play, 1 release play', 'play'],
  ['it slides to another button', '1 press play, 1 move settings, 1 release settings', ''],
  ['the system takes it', '1 press play, 1 cancel play, 1 release play', ''],
  ['a tap beside all buttons', '1 press nowhere, 1 release nowhere', 'aside'],
])('%s', (_, steps, done) => {
  expect(menu().fingers(steps)).toBe(done)
})

test('a button and its padlock are smaller while a finger is on it, and the one that pulses goes on afterwards', () => {
  const { stage, buttons, fingers, size } = menu()
  const steps = ['2 press settings', '1 press play', '1 move nowhere', '2 cancel settings']
  const sizes = steps.map((step) => [fingers(step), size('play'), size('padlock'), size('settings')].join(' '))
  expect(sizes).toEqual([' 1 1 0.69', ' 0.86 0.86 0.69', ' 1 1 0.69', ' 1 1 0.8'])
  buttons.invite('play')
  fingers('1 press play, 1 move nowhere, 1 release nowhere')
  stage.tweens.advance(700)
  expect(size('play')).toBe(0.9)
})
