// A definition made ready to play: for every layer, which key holds on which frame, and its numbers in one row.
import type { Definition, Frames, Key, Layer, Mask, Mode, Script } from './definition.ts'
import { along, flatten, type Loop } from './outline.ts'
import { type Matrix, matrix, type Place } from './place.ts'

/** The numbers of a key, in the order in which a track holds them. */
export const numbers = ['x', 'y', 'scaleX', 'scaleY', 'skewX', 'skewY', 'middleX', 'middleY'] as const
export const wide = numbers.length

export type Track = {
  layer: Layer
  /** Whether it is there, by frame; always where there is none. */
  on?: Uint8Array
  /** The key that holds, by frame. */
  keyOf: Uint8Array
  starts: number[]
  values: Float64Array
  alpha: number[]
  /** Whether the key says how opaque it is; else it stays as code set it. */
  fades: boolean[]
  mode: Mode[]
  frame: number[]
  /** Whether it moves from this key to the next one. */
  moves: boolean[]
  ease: number[]
  /** Where a guided step leads, x and y by frame. */
  path: (Float64Array | undefined)[]
  mask?: MaskTrack
}
export type MaskTrack = { by: Map<number, Seen>; at(frame: number): Seen | undefined }
export type Seen = { outline: string; loops: Loop[]; matrix: Matrix }
export type Compiled = {
  frames: number
  labels: Record<string, number>
  scripts: (Script | undefined)[]
  tracks: Track[]
}

const lastOf = (frames: Frames): number =>
  typeof frames === 'number' ? frames : Math.max(...frames.map((f) => (typeof f === 'number' ? f : f[1])))
const isRange = (frames: Frames): frames is [number, number] =>
  Array.isArray(frames) && frames.length === 2 && frames.every((f) => typeof f === 'number')

function framesOn(on: Frames, length: number): Uint8Array {
  const there = new Uint8Array(length)
  if (typeof on === 'number') there[on] = 1
  else if (isRange(on)) there.fill(1, on[0], on[1] + 1)
  else for (const f of on) typeof f === 'number' ? (there[f] = 1) : there.fill(1, f[0], f[1] + 1)
  return there
}

function row({ x = 0, y = 0, scale = 1, turn = 0, skew = [turn, turn], middle = [0, 0] }: Place): number[] {
  const [sx, sy] = typeof scale === 'number' ? [scale, scale] : scale
  return [x, y, sx, sy, skew[0], skew[1], middle[0], middle[1]]
}
/** Turn and skew say the same in two ways: the newer one holds. */
const after = <P extends Place>(before: P, now: P): P => ({
  ...before,
  ...(now.turn === undefined ? {} : { skew: undefined }),
  ...(now.skew ? { turn: undefined } : {}),
  ...now,
})

function maskTrack(mask: Mask): MaskTrack {
  const { keys = {}, outline, ...place } = mask
  const starts = [0, ...Object.keys(keys).map(Number)]
  const states: (Place & { outline?: string | null; jump?: true })[] = [{ ...place, outline }]
  for (const start of starts.slice(1)) states.push({ ...after(states[states.length - 1], keys[start]), jump: keys[start].jump })
  const by = new Map<number, Seen>()
  return {
    by,
    at(frame) {
      const known = by.get(frame)
      if (known) return known
      let k = starts.length - 1
      while (k > 0 && starts[k] > frame) k--
      const { outline: now } = states[k]
      if (!now) return undefined
      const next = states[k + 1]
      const t = next && !next.jump ? (frame - starts[k]) / (starts[k + 1] - starts[k]) : 0
      const [from, to] = [row(states[k]), next ? row(next) : []]
      const [x, y, sx, sy, kx, ky, mx, my] = from.map((v, i) => (t ? v + (to[i] - v) * t : v))
      const seen: Seen = {
        outline: now,
        loops: flatten(now),
        matrix: matrix({ x, y, scale: [sx, sy], skew: [kx, ky], middle: [mx, my] }),
      }
      by.set(frame, seen)
      return seen
    },
  }
}

function track(layer: Layer, length: number, masks: Map<Mask, MaskTrack>): Track {
  const starts = [
    0,
    ...Object.keys(layer.keys ?? {})
      .map(Number)
      .filter((at) => at > 0),
  ]
  const keys: Key[] = [{ ...layer, ...layer.keys?.[0] }]
  for (const start of starts.slice(1)) {
    const now = layer.keys![start]
    const before = keys[keys.length - 1]
    const mode = now.mode ?? (now.frame === undefined ? before.mode : before.mode === 'free' ? 'still' : before.mode)
    keys.push({ ...after(before, now), mode, ease: now.ease, along: now.along, jump: now.jump })
  }
  const keyOf = new Uint8Array(length)
  for (let frame = 0, k = 0; frame < length; frame++) {
    while (k + 1 < starts.length && starts[k + 1] <= frame) k++
    keyOf[frame] = k
  }
  const rows = keys.map(row)
  const moves = keys.map((key, i) => {
    const next = keys[i + 1]
    return (
      !!next &&
      !next.jump &&
      (!!next.along || (next.alpha ?? 1) !== (key.alpha ?? 1) || rows[i].some((v, n) => v !== rows[i + 1][n]))
    )
  })
  if (layer.mask && !masks.has(layer.mask)) masks.set(layer.mask, maskTrack(layer.mask))
  return {
    layer,
    on: layer.on === undefined ? undefined : framesOn(layer.on, length),
    keyOf,
    starts,
    values: Float64Array.from(rows.flat()),
    alpha: keys.map((key) => key.alpha ?? 1),
    fades: starts.map((at, i) => (i === 0 ? keys[0].alpha : layer.keys![at].alpha) !== undefined),
    mode: keys.map((key) => key.mode ?? (key.frame === undefined ? 'free' : 'still')),
    frame: keys.map((key) => key.frame ?? 0),
    moves,
    ease: keys.map((_, i) => keys[i + 1]?.ease ?? 0),
    path: keys.map((_, i) => {
      const way = keys[i + 1]?.along
      if (!way) return undefined
      const [loop] = flatten(way)
      const steps = starts[i + 1] - starts[i]
      return Float64Array.from(Array.from({ length: steps }, (_, step) => along(loop, step / steps)).flat())
    }),
    mask: layer.mask && masks.get(layer.mask),
  }
}

export function compile({ frames, labels = {}, scripts = {}, layers }: Definition): Compiled {
  const reach = layers.flatMap(({ on, keys = {} }) => [on === undefined ? 0 : lastOf(on), ...Object.keys(keys).map(Number)])
  const length = frames ?? 1 + Math.max(0, ...reach, ...Object.values(labels), ...Object.keys(scripts).map(Number))
  const masks = new Map<Mask, MaskTrack>()
  return {
    frames: length,
    labels,
    scripts: Array.from({ length }, (_, frame) => scripts[frame]),
    tracks: layers.map((layer) => track(layer, length, masks)),
  }
}

/** How far between two keys: eased as a curve through the square of the way. */
export const eased = (t: number, ease: number): number => t * (1 + ease) - ease * t * t
