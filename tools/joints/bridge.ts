// Measures how well a part of a figure is connected to the parts that hold it.
import { fine, type Mask, origin } from './mask.ts'

/** How far around a part it looks for them. */
const room = 26
const outside = 1e4

/** For each pixel: its distance from the nearest transparent one. Outside everything counts as opaque. */
function depths(on: Uint8Array, width: number): Float32Array {
  const depth = new Float32Array(on.length)
  for (let i = 0; i < on.length; i++) depth[i] = on[i] ? outside : 0
  const from = (i: number, neighbour: number, far: number) => {
    if (depth[neighbour] + far < depth[i]) depth[i] = depth[neighbour] + far
  }
  /** Row by row, forwards or backwards. */
  const pass = (first: number, step: 1 | -1) => {
    for (let n = 0, i = first; n < on.length; n++, i += step) {
      const column = n % width
      if (column) from(i, i - step, 1)
      if (n < width) continue
      from(i, i - step * width, 1)
      if (column) from(i, i - step * (width + 1), Math.SQRT2)
      if (column < width - 1) from(i, i - step * (width - 1), Math.SQRT2)
    }
  }
  pass(0, 1)
  pass(on.length - 1, -1)
  return depth
}
const deepest = (depth: Float32Array) => depth.reduce((best, d, i) => (d > depth[best] && d < outside ? i : best), 0)

/** Whether there is a path between two pixels that always stays so deep inside. */
function leads(depth: Float32Array, width: number, from: number, to: number, deep: number): boolean {
  if (depth[from] < deep || depth[to] < deep) return false
  const been = new Uint8Array(depth.length)
  const next = [from]
  been[from] = 1
  while (next.length) {
    const i = next.pop()!
    if (i === to) return true
    for (const j of [i - 1, i + 1, i - width, i + width]) {
      if (been[j] || !(depth[j] >= deep)) continue
      been[j] = 1
      next.push(j)
    }
  }
  return false
}

export type Bridge = {
  /** The gap between them, as far as something else is seen there. */
  gap: number
  /** The width of the narrowest place between them, as a share of the thinner part. */
  share: number
  at: [x: number, y: number]
}
/** `seen` are all parts of the figure. */
export function bridge(part: Mask, holders: Mask[], seen: Mask[]): Bridge {
  // Large parts are measured in lower resolution.
  const area = part.width * part.height
  const step = area > 30_000 ? 4 : area > 7_000 ? 2 : 1
  const [left, top] = [part.left - room, part.top - room]
  const [width, height] = [part.width, part.height].map((long) => Math.ceil((long + 2 * room) / step))
  const dot = (i: number): [number, number] => [left + step * (i % width), top + step * Math.floor(i / width)]
  const place = (i: number) => dot(i).map((v) => (v - origin) / fine) as [number, number]
  const field = (masks: Mask[]) => {
    const on = new Uint8Array(width * height)
    for (let row = 0, i = 0; row < height; row++)
      for (let column = 0; column < width; column++, i++)
        for (const mask of masks) if (mask.covers(left + step * column, top + step * row)) on[i] = 1
    return on
  }

  const own = field([part])
  const others = field(holders)
  const [inOwn, inOthers] = [own, others].map((on) => depths(on, width))
  const [from, to] = [deepest(inOwn), deepest(inOthers)]
  if (!inOthers[to]) return { gap: room / fine, share: 0, at: place(from) }
  if (!own.some((covered, i) => covered && others[i])) return between()

  const inBoth = depths(
    own.map((covered, i) => covered | others[i]),
    width,
  )
  const full = Math.min(inOwn[from], inOthers[to])
  let [least, most] = [0, full / 2]
  if (leads(inBoth, width, from, to, most)) return { gap: 0, share: 1, at: place(from) }
  while (most - least > 0.5) {
    const middle = (least + most) / 2
    if (leads(inBoth, width, from, to, middle)) least = middle
    else most = middle
  }
  return { gap: 0, share: least / full, at: place(from) }

  /** They don't touch: does another part cover the gap? */
  function between(): Bridge {
    const away = depths(
      others.map((covered) => 1 - covered),
      width,
    )
    const near = own.reduce((best, covered, i) => (covered && !(away[i] >= away[best] && own[best]) ? i : best), from)
    const [x, y] = dot(near)
    const far = (i: number) => Math.hypot(dot(i)[0] - x, dot(i)[1] - y)
    const end = others.reduce((best, covered, i) => (covered && far(i) < far(best) ? i : best), to)
    const [dots, [ex, ey]] = [Math.ceil(far(end)), dot(end)]
    const way = Array.from({ length: Math.max(0, dots - 1) }, (_, n) =>
      [x + ((ex - x) * (n + 1)) / dots, y + ((ey - y) * (n + 1)) / dots].map(Math.round),
    )
    const bare = way.filter(([x, y]) => !seen.some((mask) => mask.covers(x, y)))
    const apart = seen.filter((mask) => mask !== part && !holders.includes(mask))
    const hidden = way.some(([x, y]) => apart.some((mask) => mask.covers(x, y)))
    return { gap: bare.length / fine, share: hidden ? 1 : 0, at: place(near) }
  }
}
