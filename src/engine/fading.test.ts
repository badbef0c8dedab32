import { createCanvas } from '@napi-rs/canvas'
import { expect, test } from 'vitest'
import { painter } from '../../testing/node-canvas.ts'
import type { Clip } from './clip.ts'
import type { Definition } from './definition.ts'
import { Stage } from './stage.ts'

const square = [{ outline: 'M0 0h10v10h-10z', fill: '#000' }]
/** Its second picture is beside the first one, and its ground beside both. */
const bubble: Definition = {
  scripts: { 0: (clip) => clip.stop() },
  layers: [
    { show: square, on: 0 },
    { show: square, x: 20, on: 1 },
    { show: square, x: 40 },
  ],
}
const scene: Definition = { layers: [{ show: bubble, name: 'bubble', fades: true }] }
const close = (one: Clip) => void (one.visible = false)

test.each<[string, (one: Clip, stage: Stage) => void, first: number[], second: number[]]>([
  ['closed', close, [60, 36, 22, 13, 0], [0, 0, 0, 0, 0]],
  [
    'closed, moved away, and given another picture',
    (one) => {
      close(one)
      one.x = 20
      one.goto(1)
    },
    [60, 36, 22, 13, 0],
    [0, 0, 0, 0, 0],
  ],
  ['given another picture while it is open', (one) => one.goto(1), [60, 36, 22, 13, 0, 0, 0], [0, 0, 0, 0, 33, 67, 100]],
  ['taken away with its whole screen', (one, { root }) => root.remove(one.holder!), [0, 0, 0, 0, 0], [0, 0, 0, 0, 0]],
])('what is seen of a bubble that was %s', (_, act, first, second) => {
  const stage = new Stage({ clip: () => scene, size: () => undefined })
  const brush = painter()
  /** How dark both pictures are, in hundredths. */
  const tick = () => {
    stage.tick()
    stage.fading.tick()
    const context = createCanvas(30, 10).getContext('2d')
    brush.paint(context as unknown as CanvasRenderingContext2D, stage.root)
    return [5, 25].map((x) => Math.round(context.getImageData(x, 5, 1, 1).data[3] / 2.55))
  }
  stage.prepare('scene')
  expect(tick()).toEqual([0, 0])
  const { things } = stage.root.add(stage.make('scene'))
  expect([tick(), tick(), tick()]).toEqual([33, 67, 100].map((dark) => [dark, 0]))
  act(things[0] as Clip, stage)
  expect(first.map(tick)).toEqual(first.map((dark, i) => [dark, second[i]]))
})

test('the white of an open bubble grows steadily from one line to the next', () => {
  const white: Definition = {
    scripts: { 0: (clip) => clip.stop() },
    layers: [
      { show: square, on: 0 },
      { show: square, on: 1, scale: [3, 1] },
    ],
  }
  const stage = new Stage({ clip: () => undefined, size: () => undefined })
  const { things } = stage.root.add(stage.play({ layers: [{ show: white, fades: true }] }))
  const brush = painter()
  const width = () => {
    stage.tick()
    stage.fading.tick()
    const context = createCanvas(40, 1).getContext('2d')
    brush.paint(context as unknown as CanvasRenderingContext2D, stage.root)
    return context.getImageData(0, 0, 40, 1).data.filter((value, i) => i % 4 === 3 && value === 255).length
  }
  expect([width(), width(), width()]).toEqual([0, 0, 10])
  const bubble = things[0] as Clip
  bubble.goto(1)
  expect([width(), width(), width(), width(), width()]).toEqual([15, 20, 25, 30, 30])
})
