// The pictures, decoded and ready to draw.
import type { Icon, ShowIcon } from '../controller/links.ts'
import { sizeOf } from '../library/pictures.ts'
import type { Asset } from '../library/properties.ts'
import type { Workshop } from '../stage/paint.ts'
import type { Opacity } from '../stage/touch.ts'
import { file, type Load } from './load.ts'

const canvas = (width: number, height: number) => Object.assign(document.createElement('canvas'), { width, height })

const loaded = new Map<string, ImageBitmap>()

export const loadPicture =
  ({ id, src }: Asset): Load =>
  async (come) =>
    loaded.set(id, await createImageBitmap(await file(src, 'blob', come)))

const addresses = new Map<Icon, string | undefined>()
/** One that can't be had leaves its place empty. */
export const showIcon: ShowIcon = async (icon, address) => {
  if (address === addresses.get(icon)) return
  addresses.set(icon, address)
  loaded.delete(icon)
  if (!address) return
  const picture = await file(address, 'blob', () => {})
    .then((blob) => createImageBitmap(blob))
    .catch(() => undefined)
  if (picture && address === addresses.get(icon)) loaded.set(icon, picture)
}

export const workshop: Workshop = {
  canvas,
  path: (outline) => new Path2D(outline),
  picture: (id) => loaded.get(id),
}

/** One dot, into which the touched point of a picture is drawn. */
const dot = canvas(1, 1).getContext('2d', { willReadFrequently: true })!
dot.imageSmoothingEnabled = false
dot.globalCompositeOperation = 'copy'

export const opacity: Opacity = (id, x, y) => {
  const [picture, size] = [loaded.get(id), sizeOf(id)]
  if (!picture || !size) return 0
  dot.drawImage(picture, -Math.floor(x), -Math.floor(y), ...size)
  return dot.getImageData(0, 0, 1, 1).data[3] / 255
}
