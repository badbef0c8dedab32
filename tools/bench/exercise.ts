// Tells how fast this machine is at the moment, by some work of each kind that a page does: objects, texts and painting.
import type { Opened } from '../../testing/chromium.ts'
import { allWork } from './processor.ts'

/** So many milliseconds a cheap phone needs for it: four times as many as a fast computer that does nothing else. */
export const phoneNeeds = 300

/** The milliseconds that this machine needs: more while it is busy with other things. */
export async function exercise({ open }: Opened): Promise<number> {
  const page = await open()
  const work = () => {
    const canvas = Object.assign(document.createElement('canvas'), { width: 800, height: 480 })
    const context = canvas.getContext('2d')!
    for (let round = 0; round < 60; round++) {
      const rows = Array.from({ length: 500 }, (_, i) => ({ name: `row ${i}`, keys: { [i]: { x: i * 1.5, y: round } } }))
      const copy = JSON.parse(JSON.stringify(rows)) as typeof rows
      const sum = copy
        .flatMap(({ keys }) => Object.entries(keys))
        .reduce((all, [name, { x, y }]) => all + Number(name) + x * y, 0)
      context.fillStyle = `rgba(${sum % 255},0,0,0.5)`
      context.beginPath()
      context.ellipse(400, 240, 300, 200, round, 0, 7)
      context.fill()
    }
    context.getImageData(0, 0, 1, 1)
  }
  const needed = await allWork(page, () => page.evaluate(work))
  await page.context().close()
  return needed
}
