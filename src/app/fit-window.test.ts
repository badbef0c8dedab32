import { expect, test } from 'vitest'
import { fill, isUpright, type Way } from './fit-window.ts'

test.each<[Way, number[], number[], number[], number[]]>([
  // way, window and density, shown, dots, scale
  ['fit', [400, 240, 2], [400, 240], [800, 480], [1, 1]],
  ['fit', [960, 480, 1], [800, 480], [800, 480], [1, 1]],
  ['stretch', [960, 480, 1], [960, 480], [960, 480], [1.2, 1]],
  ['stretch', [780, 360, 1], [780, 360], [780, 360], [0.975, 0.75]],
  ['fit', [1600, 1200, 1.5], [1600, 960], [2400, 1440], [3, 3]],
])('%s %j', (way, [width, height, density], shown, dots, scale) => {
  expect(fill(way, width, height, density)).toEqual({ shown, dots, scale })
})

test('a stretched stage leaves no row of pixels free in any window', () => {
  const sizes = Array.from({ length: 3000 }, (_, i) => i + 1)
  expect(sizes.filter((size) => fill('stretch', size, size, 3).dots.some((dots) => dots !== size * 3))).toEqual([])
})

test('a square window counts as landscape', () => {
  expect([isUpright(800, 801), isUpright(800, 800), isUpright(801, 800)]).toEqual([true, false, false])
})
