// In the browser: measures a tick with its painting, for each scene.
import { platform } from '../../src/app/pictures.ts'
import { Painter } from '../../src/engine/painter.ts'
import { Stage } from '../../src/engine/stage.ts'
import { library } from '../../src/library/index.ts'
import { openAll } from '../../testing/all-pictures.ts'
import { type Scene, scenes, time } from './scenes.ts'

declare global {
  // Read by the tool.
  var lasted: number[] | undefined
}

const [width, height] = [800, 480]
const canvas = Object.assign(document.getElementById('canvas') as HTMLCanvasElement, { width, height })
const context = canvas.getContext('2d', { alpha: false })!

function frame(begin?: Scene['begin']): number {
  const stage = new Stage(library)
  const painter = new Painter(platform)
  begin?.(stage)
  return time(() => {
    stage.tick()
    context.fillStyle = 'white'
    context.fillRect(0, 0, width, height)
    painter.paint(context, stage.root)
    // Reading a pixel makes the browser finish its painting.
    context.getImageData(0, 0, 1, 1)
  })
}

await openAll()
globalThis.lasted = [undefined, ...scenes.map(({ begin }) => begin)].map(frame)
