// In the browser: measures a tick with its painting, for each scene.
import { platform } from '../../src/app/pictures.ts'
import { Painter } from '../../src/engine/painter.ts'
import { Stage } from '../../src/engine/stage.ts'
import { library } from '../../src/library/index.ts'
import { openAll } from '../../testing/all-pictures.ts'
import { exercise, fast } from './exercise.ts'
import { type Scene, scenes } from './scenes.ts'

declare global {
  // Read by the tool.
  var lasted: Scene['most'][] | undefined
}

const [width, height] = [800, 480]
const canvas = Object.assign(document.getElementById('canvas') as HTMLCanvasElement, { width, height })
const context = canvas.getContext('2d', { alpha: false })!

/** The first steps of a play paint what the game has ready before it is seen: they don't count. */
const [plays, first] = [4, 10]
/**
 * The slowest step, each at its best in several plays from the beginning: what else the machine does strikes others each time,
 * but a step that is slow by itself is slow in all of them.
 */
function slowest(play: () => () => void, steps = 60): number {
  const best = Array.from({ length: steps }, () => Infinity)
  for (let i = 0; i < plays; i++) {
    const step = play()
    for (let at = 0; at < steps; at++) {
      const began = performance.now()
      step()
      best[at] = Math.min(best[at], performance.now() - began)
    }
  }
  return Math.max(...best.slice(first))
}

function measure(begin?: Scene['begin']): Scene['most'] {
  const open = () => {
    const stage = new Stage(library)
    begin?.(stage)
    return stage
  }
  const pace = fast / slowest(() => exercise, 15)
  const tick = slowest(() => {
    const stage = open()
    return () => stage.tick()
  })
  const frame = slowest(() => {
    const stage = open()
    const painter = new Painter(platform)
    return () => {
      stage.tick()
      context.fillStyle = 'white'
      context.fillRect(0, 0, width, height)
      painter.paint(context, stage.root)
      // Reading a pixel makes the browser finish its painting.
      context.getImageData(0, 0, 1, 1)
    }
  })
  return { tick: pace * tick, frame: pace * frame }
}

await openAll()
globalThis.lasted = [undefined, ...scenes.map(({ begin }) => begin)].map(measure)
