// In the page: counts all frames, and every canvas and opened picture until it has given its memory back.
import type { Game } from '../../src/game/game.ts'

declare global {
  // For the tool. Each frame takes at least as many milliseconds as `busy` says. With `steady` the game sees no frame come late,
  // however slow the machine is: so it always paints as finely, and the same number of frames.
  var measured: { frames: number; busy: number; steady: boolean; megabytes(): number }
}

const held: { width: number; height: number }[] = []
const megabytes = () => held.reduce((sum, { width, height }) => sum + 4 * width * height, 0) / 1e6
globalThis.measured = { frames: 0, busy: 0, steady: false, megabytes }
addEventListener('pomsy', (event) => void (globalThis.game = (event as CustomEvent<Game>).detail))

const make = document.createElement.bind(document)
document.createElement = (tag: string) => {
  const made = make(tag)
  if (made instanceof HTMLCanvasElement) held.push(made)
  return made
}
const known = new WeakSet<ImageBitmap>()
const data = Object.getOwnPropertyDescriptor(MessageEvent.prototype, 'data')!.get!
Object.defineProperty(MessageEvent.prototype, 'data', {
  get() {
    const message = data.call(this)
    const picture = message?.opened as ImageBitmap | undefined
    if (picture && !known.has(picture)) held.push(picture)
    if (picture) known.add(picture)
    return message
  },
})
const request = requestAnimationFrame
let clock = 0
globalThis.requestAnimationFrame = (paint) =>
  request((now) => {
    const began = performance.now()
    clock = measured.steady ? clock + 1000 / 60 : now
    paint(clock)
    while (performance.now() - began < measured.busy);
    measured.frames++
  })
