// In the page: times all frames, and counts every canvas and opened picture until it has given its memory back.
import type { Game } from '../../src/game/game.ts'

declare global {
  // For the tool. Frames are in milliseconds; each takes at least as long as `busy` says.
  var measured: { frames: number[]; busy: number; megabytes(): number }
}

const held: { width: number; height: number }[] = []
const frames: number[] = []
const megabytes = () => held.reduce((sum, { width, height }) => sum + 4 * width * height, 0) / 1e6
globalThis.measured = { frames, busy: 0, megabytes }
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
globalThis.requestAnimationFrame = (paint) =>
  request((now) => {
    const began = performance.now()
    paint(now)
    while (performance.now() - began < measured.busy);
    // Reading a pixel makes the browser finish its drawing.
    if (frames.length < 10) (document.getElementById('canvas') as HTMLCanvasElement).getContext('2d')!.getImageData(0, 0, 1, 1)
    frames.push(performance.now() - began)
  })
