// The pictures that may be seen soon, opened and ready to draw. The loading worker has the files of all of them.
import type { Workshop } from '../engine/painter.ts'
import type { Opacity } from '../engine/touch.ts'
import type { Icon, ShowIcon } from '../game/links.ts'
import { sizeOf } from '../library/pictures.ts'
import { runAsScript } from './load-files.ts'
import { serve, type WorkerReply, type WorkerRequest } from './loading.ts'
import workerAddress from './loading-worker.ts?worker&url'

/** Loads files and opens pictures beside the page. One that was opened as a file may have no worker: it does so itself. */
export const loader = location.protocol === 'file:' ? inPage() : beside()
function beside(): Worker {
  return new Worker(workerAddress, { type: 'module' })
}
function inPage(): MessagePort {
  const { port1, port2 } = new MessageChannel()
  serve(port1, runAsScript)
  port2.start()
  return port2
}
export const ask = (order: WorkerRequest): void => loader.postMessage(order)

/** By their ids; nothing for those that can't be had. */
const opened = new Map<string, ImageBitmap | undefined>()
const awaited = new Set<string>()
loader.addEventListener('message', (event) => {
  const { data } = event as MessageEvent<WorkerReply>
  if (!('picture' in data)) return
  if (awaited.delete(data.picture)) opened.set(data.picture, data.opened)
  // Nobody wants it any more.
  else data.opened?.close()
})

export function open(id: string): void {
  if (opened.has(id) || awaited.has(id)) return
  awaited.add(id)
  ask({ open: id })
}
/** One that isn't is wanted at once. */
export function isOpen(id: string): boolean {
  open(id)
  return opened.has(id)
}
export const allOpen = (): boolean => !awaited.size
/** They take much room. */
export function closeAllBut(wanted: ReadonlySet<string>): void {
  for (const id of awaited) if (!wanted.has(id)) awaited.delete(id)
  for (const [id, picture] of opened) {
    if (wanted.has(id) || icons.has(id)) continue
    picture?.close()
    opened.delete(id)
  }
}

const icons = new Map<string, string | undefined>()
/** One that can't be had leaves its place empty. */
export const showIcon: ShowIcon = async (icon: Icon, address) => {
  if (icons.has(icon) && address === icons.get(icon)) return
  icons.set(icon, address)
  opened.set(icon, undefined)
  if (!address) return
  // Another site lets a page show its pictures, but not read their files.
  const image = Object.assign(new Image(), { src: address })
  const picture = await image
    .decode()
    .then(() => createImageBitmap(image))
    .catch(() => undefined)
  if (address === icons.get(icon)) opened.set(icon, picture)
}

const canvas = (width: number, height: number) => Object.assign(document.createElement('canvas'), { width, height })

export const workshop: Workshop = {
  canvas,
  path: (outline) => new Path2D(outline),
  picture: (id) => opened.get(id),
}

/** One dot, into which the touched point of a picture is drawn. */
const dot = canvas(1, 1).getContext('2d', { willReadFrequently: true })!
dot.imageSmoothingEnabled = false
dot.globalCompositeOperation = 'copy'

export const opacity: Opacity = (id, x, y) => {
  // They take no taps, and after one look at them the dot would tell nothing any more.
  if (icons.has(id)) return 0
  // One that is still being opened counts wherever it lies.
  if (awaited.has(id)) return 1
  const [picture, size] = [opened.get(id), sizeOf(id)]
  if (!picture || !size) return 0
  dot.drawImage(picture, -Math.floor(x), -Math.floor(y), ...size)
  return dot.getImageData(0, 0, 1, 1).data[3] / 255
}
