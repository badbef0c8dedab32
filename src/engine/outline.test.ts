import { createCanvas, Path2D } from '@napi-rs/canvas'
import { expect, test } from 'vitest'
import { along, contains, flatten } from './outline.ts'

// What is touched is what the canvas fills.
const outlines = {
  'straight lines': 'M10 10H90V90L50 40 10 90z',
  'relative lines, the first move too': 'm10 10h80v80l-40 -50 -40 50zm10 5h5v5h-5z',
  'a line that is left open': 'M10 10L90 20 50 90',
  'a hole, wound the other way': 'M10 10H90V90H10zM30 30V70H70V30z',
  'two that overlap': 'M10 10H60V60H10zM40 40H90V90H40z',
  curves: 'M10 50C10 0 90 0 90 50S50 130 10 50z',
  'relative curves': 'm10 50c0 -50 80 -50 80 0s-40 80 -80 0z',
  'a curve with one handle': 'M10 80Q50 -40 90 80z',
  'a smooth curve after one with one handle, and an arc that goes nowhere': 'M10 50Q20 0 50 20S90 50 50 90a5 5 0 0 1 0 0z',
  'a circle of two arcs': 'M10 50A40 40 0 0 1 90 50 40 40 0 0 1 10 50z',
  'the long way round a turned ellipse': 'M40 30a30 18 35 1 0 20 10z',
  'an arc too small for its way': 'M10 50A5 8 20 0 1 90 60z',
  'numbers without blanks': 'M10,10l.5-.5L90-5.5 9e1,90z',
}
test.each(Object.entries(outlines))('An outline is touched where it is filled: %s', (_, outline) => {
  const context = createCanvas(1, 1).getContext('2d')
  const path = new Path2D(outline)
  const loops = flatten(outline)
  const wrong: string[] = []
  let filled = 0
  for (let x = 0.5; x < 100; x += 2) {
    for (let y = 0.5; y < 100; y += 2) {
      const inside = context.isPointInPath(path, x, y)
      if (inside) filled++
      // Curves become short straight lines: right at the edge they may differ.
      if (inside !== contains(loops, x, y) && !context.isPointInStroke(path, x, y)) wrong.push(`${x},${y}`)
    }
  }
  expect(filled).toBeGreaterThan(100)
  expect(wrong).toEqual([])
})

test('A movement along an outline is steady, around corners and on curves', () => {
  const [way] = flatten('M0 0Q50 100 100 0C110 -20 190 -20 200 0L200 100')
  const points = Array.from({ length: 41 }, (_, i) => along(way, i / 40))
  const steps = points.slice(1).map(({ x, y }, i) => Math.hypot(x - points[i].x, y - points[i].y))
  expect(points[40]).toEqual({ x: 200, y: 100 })
  expect(Math.max(...steps) / Math.min(...steps)).toBeLessThan(1.1)
})
