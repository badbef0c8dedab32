// In the browser: measures a tick with its painting, for each scene.
import { platform } from '../../src/app/pictures.ts'
import { Painter } from '../../src/engine/painter.ts'
import { Stage } from '../../src/engine/stage.ts'
import { library } from '../../src/library/index.ts'
import { openAll } from '../../testing/all-pictures.ts'
import { exercise, usual } from './exercise.ts'
import { type Scene, scenes } from './scenes.ts'

declare global {
  // Read by the tool.
  var lasted: Scene['most'][] | undefined
}

const [width, height] = [800, 480]
const canvas = Object.assign(document.getElementById('canvas') as HTMLCanvasElement, { width, height })
const context = canvas.getContext('2d', { alpha: false })!

/** The first steps of a play paint what the game has ready before it is seen: they don't count. */
const [plays, first, steps] = [4, 10, 60]
/**
 * What the steps of a play last, each at its best in several plays from the beginning: what else the machine does strikes others
 * each time, but a step that is slow by itself is slow in all of them.
 */
function time(play: () => () => void): number[] {
  const best = Array.from({ length: steps }, () => Infinity)
  for (let i = 0; i < plays; i++) {
    const step = play()
    for (let at = 0; at < steps; at++) {
      const began = performance.now()
      step()
      best[at] = Math.min(best[at], performance.now() - began)
    }
  }
  return best.slice(first)
}

/**
 * Paints with canvases that have their memory before a play begins, if the one before has asked for the same. New memory costs a
 * phone little, but some virtual machines up to 10 ms for a canvas, and each time differently.
 */
function easel(): () => Painter {
  let asked: [number, number][] = []
  return () => {
    const ready = asked.map((size) => {
      const made = platform.canvas(...size)
      const brush = made.getContext('2d') as CanvasRenderingContext2D
      brush.clearRect(0, 0, ...size)
      brush.getImageData(0, 0, 1, 1)
      return made
    })
    asked = []
    const canvas = (...size: [number, number]) => {
      asked.push(size)
      return ready.shift() ?? platform.canvas(...size)
    }
    return new Painter({ ...platform, canvas })
  }
}

function measure(begin?: Scene['begin']): Scene['most'] {
  const open = () => {
    const stage = new Stage(library)
    begin?.(stage)
    return stage
  }
  const tick = time(() => {
    const stage = open()
    return () => stage.tick()
  })
  const painterOf = easel()
  const frame = time(() => {
    const stage = open()
    const painter = painterOf()
    return () => {
      stage.tick()
      context.fillStyle = 'white'
      context.fillRect(0, 0, width, height)
      painter.paint(context, stage.root)
      // Reading a pixel makes the browser finish its painting.
      context.getImageData(0, 0, 1, 1)
    }
  })
  return { tick: pace * Math.max(...tick), frame: pace * Math.max(...frame) }
}

await openAll()
const pace = usual / Math.min(...time(() => exercise))
globalThis.lasted = [undefined, ...scenes.map(({ begin }) => begin)].map(measure)
