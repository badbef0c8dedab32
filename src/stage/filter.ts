// Filters: change the pixels of a picture that is then kept.
import type { Filter } from './definition.ts'

type Pixels = Uint8ClampedArray
type Rows = number[][]
const grey = [0.213, 0.715, 0.072]
/** What a quarter turn of the hue does to red, green and blue. */
const turned = [
  [-0.213, -0.715, 0.928],
  [0.143, 0.14, -0.283],
  [-0.787, 0.715, 0.072],
]
const times = (a: Rows, b: Rows): Rows =>
  a.map((row) => b[0].map((_, k) => row.slice(0, 3).reduce((sum, v, i) => sum + v * b[i][k], 0) + (k === 3 ? row[3] : 0)))

/** Rows for red, green and blue: three factors, then what is added. */
function tones({ brightness = 0, contrast = 0, saturation = 0, hue = 0 }: Filter): Rows {
  const strong = contrast < 0 ? 1 + contrast / 100 : 1 + (contrast / 100) ** 2 * 6 + contrast / 100
  const rich = 1 + (saturation > 0 ? 3 * saturation : saturation) / 100
  const [cos, sin] = [Math.cos((hue * Math.PI) / 180), Math.sin((hue * Math.PI) / 180)]
  const only = (row: number, column: number) => (row === column ? 1 : 0)
  return [
    [0, 1, 2].map((row) => [...[0, 1, 2].map((k) => only(row, k)), brightness]),
    [0, 1, 2].map((row) => [...[0, 1, 2].map((k) => strong * only(row, k)), 127 * (1 - strong)]),
    [0, 1, 2].map((row) => [...[0, 1, 2].map((k) => grey[k] * (1 - rich) + rich * only(row, k)), 0]),
    [0, 1, 2].map((row) => [...[0, 1, 2].map((k) => grey[k] + cos * (only(row, k) - grey[k]) + sin * turned[row][k]), 0]),
  ].reduce((all, next) => times(next, all))
}

function colour(pixels: Pixels, filter: Filter): void {
  const rows = tones(filter)
  const { times: factor = [1, 1, 1, 1], plus = [0, 0, 0, 0] } = filter
  for (let i = 0; i < pixels.length; i += 4) {
    const [r, g, b] = [pixels[i] * factor[0] + plus[0], pixels[i + 1] * factor[1] + plus[1], pixels[i + 2] * factor[2] + plus[2]]
    for (let k = 0; k < 3; k++) pixels[i + k] = rows[k][0] * r + rows[k][1] * g + rows[k][2] * b + rows[k][3]
    pixels[i + 3] = pixels[i + 3] * factor[3] + plus[3]
  }
}

/** One pass of a box blur along a line of pixels, with colours weighed by how opaque they are. */
function smear(from: Float32Array, to: Float32Array, start: number, stride: number, length: number, reach: number): void {
  const share = 1 / (2 * reach + 1)
  for (let channel = 0; channel < 4; channel++) {
    let sum = 0
    const at = (i: number) => (i < 0 || i >= length ? 0 : from[start + i * stride + channel])
    for (let i = -reach; i < reach; i++) sum += at(i)
    for (let i = 0; i < length; i++) {
      sum += at(i + reach)
      to[start + i * stride + channel] = sum * share
      sum -= at(i - reach)
    }
  }
}

/** Three box passes look like a soft round brush. */
function blur(pixels: Pixels, width: number, height: number, x: number, y: number): void {
  let now = new Float32Array(pixels.length)
  let next = new Float32Array(pixels.length)
  for (let i = 0; i < pixels.length; i += 4) {
    const alpha = pixels[i + 3] / 255
    for (let k = 0; k < 3; k++) now[i + k] = pixels[i + k] * alpha
    now[i + 3] = pixels[i + 3]
  }
  const [across, down] = [Math.round(x / 2), Math.round(y / 2)]
  for (let pass = 0; pass < 3; pass++) {
    if (across) {
      for (let row = 0; row < height; row++) smear(now, next, row * width * 4, 4, width, across)
      ;[now, next] = [next, now]
    }
    if (down) {
      for (let column = 0; column < width; column++) smear(now, next, column * 4, width * 4, height, down)
      ;[now, next] = [next, now]
    }
  }
  for (let i = 0; i < pixels.length; i += 4) {
    const alpha = now[i + 3] / 255
    for (let k = 0; k < 3; k++) pixels[i + k] = alpha ? now[i + k] / alpha : 0
    pixels[i + 3] = now[i + 3]
  }
}

export function apply(filter: Filter, pixels: Pixels, width: number, height: number, density: number): void {
  const { blur: soft, ...rest } = filter
  if (Object.keys(rest).length) colour(pixels, filter)
  if (soft) blur(pixels, width, height, soft[0] * density, soft[1] * density)
}
