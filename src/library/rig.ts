// Figures that move: parts in their places, the joints about which they turn, and poses that they go through.
import type { Definition, Key, Layer, Mode } from '../stage/definition.ts'
import { type Matrix, matrix, type Place, times } from '../stage/place.ts'
import { spans } from '../stage/track.ts'
import { way } from './way.ts'

/**
 * The parts of a figure by name, from the top down. One that changes its place in the stack is told twice, as `hand` and
 * `hand in front`, each with the frames on which it is there.
 */
export type Figure = Record<string, Layer>
/** Turns what it moves (parts, or other joints) about a point, or about the place of a part. */
export type Joint = {
  at: [x: number, y: number] | string
  moves: string[]
  /** How far its part lies beyond its joints at both ends; that much of it never grows. */
  ends?: number
}
export type Joints = Record<string, Joint>

/**
 * A turn in degrees, or also a shift and a stretch. In a limb, `long` stretches only the part itself, towards the next joint:
 * so an arm grows, but not its hand.
 */
export type Bend = number | { turn?: number; x?: number; y?: number; scale?: number | [number, number]; long?: number }
/** What each joint does; one that isn't named is at rest. */
export type Pose = Record<string, Bend>
/** The poses by frame. Between them everything moves softly, and rests only where it turns back. */
export type Poses = Record<number, Pose>
/** What changes at a part on some frames: its drawing, how it plays, how it lies there at rest. */
export type Changes = Record<string, Record<number, Key>>

/** An arm or a leg: each part hangs on the one before. Gives joints of the names. */
export function limb(parts: string[], names: string[]): Joints {
  return Object.fromEntries(parts.map((part, i) => [names[i], { at: part, moves: [part, ...names.slice(i + 1, i + 2)] }]))
}

/** The same figure with these parts on top, the first one over the rest. */
export const over = (figure: Figure, ...parts: string[]): Figure =>
  Object.fromEntries(
    [...parts, ...Object.keys(figure).filter((part) => !parts.includes(part))].map((part) => [part, figure[part]]),
  )

/** Out to a pose and back: a sway that goes round, with one more frame of rest at the end. */
export const sway = (out: number, back: number, pose: Pose): Poses => ({ 0: {}, [out]: pose, [out + back]: {} })

type Numbers = [turn: number, x: number, y: number, scaleX: number, scaleY: number, long: number]
function numbersOf(bend: Bend = 0): Numbers {
  if (typeof bend === 'number') return [bend, 0, 0, 1, 1, 1]
  const { turn = 0, x = 0, y = 0, scale = 1, long = 1 } = bend
  return typeof scale === 'number' ? [turn, x, y, scale, scale, long] : [turn, x, y, ...scale, long]
}
/** Lengthens a part from a point on in one direction, but not its round ends, which lie beyond its joints. */
function lengthened([x, y]: [number, number], [dx, dy]: [number, number], long: number, ends: number): Matrix {
  const length = Math.hypot(dx, dy)
  const more = ((long - 1) * length) / (length + 2 * ends)
  const [a, b, d] = [dx * dx, dx * dy, dy * dy].map((v) => (more * v) / length ** 2)
  const [fromX, fromY] = [dx, dy].map((v, i) => [x, y][i] - (v * ends) / length)
  return [1 + a, b, b, 1 + d, -a * fromX - b * fromY, -b * fromX - d * fromY]
}
/** How much a joint may turn between two keys before what hangs on it would leave its arc. */
const widest = 18
/** Into how many steps a movement falls at least, so that it begins and ends softly. */
const soft = 4
const whole: Matrix = [1, 0, 0, 1, 0, 0]

/** The layers of a figure that goes through poses. A thing with keys of its own that no joint moves goes its own way. */
export function moving(figure: Figure, joints: Joints, poses: Poses, changes: Changes = {}, steady = false): Layer[] {
  const stops = Object.keys(poses).map(Number)
  const names = Object.keys(joints)
  const bends = new Map(names.map((name) => [name, stops.map((stop) => numbersOf(poses[stop][name]))]))
  for (const pose of Object.values(poses)) {
    const strange = Object.keys(pose).find((name) => !joints[name])
    if (strange) throw new Error(`the figure has no joint ${strange}`)
  }
  const movers = new Map([...names].reverse().flatMap((name) => joints[name].moves.map((thing) => [thing, name])))
  const chainOf = (part: string): string[] => {
    const chain: string[] = []
    for (let mover = movers.get(part); mover; mover = movers.get(mover)) {
      if (chain.includes(mover)) throw new Error(`the joint ${mover} hangs on itself; parts and joints need names of their own`)
      chain.unshift(mover)
    }
    return chain
  }
  const pivot = ({ at }: Joint): [number, number] => (typeof at === 'string' ? [figure[at]?.x ?? 0, figure[at]?.y ?? 0] : at)
  const ways = new Map(names.map((name) => [name, way(stops, bends.get(name)!, steady)]))
  const known = new Map<string, Matrix[]>(names.map((name) => [name, []]))
  /** Joints that move at all. */
  const stirs = new Set(names.filter((name) => bends.get(name)!.some((bend, _, all) => bend.some((v, n) => v !== all[0][n]))))

  /** What a joint does to a part, or to the joints that hang on it. */
  const bendAt = (name: string, frame: number, toPart: boolean): Matrix => {
    const [turn, x, y, sx, sy, long] = ways.get(name)!(frame)
    const [px, py] = pivot(joints[name])
    const bend = matrix({ x: px + x, y: py + y, turn, scale: [sx, sy], middle: [px, py] })
    return long === 1 ? bend : times(bend, growing(joints[name], long, toPart))
  }
  /** What a joint and those before it do together: the same for all that hangs there. */
  const heldAt = (name: string | undefined, frame: number): Matrix => {
    if (!name) return whole
    const held = known.get(name)!
    return (held[frame] ??= times(heldAt(movers.get(name), frame), bendAt(name, frame, false)))
  }
  /** The same as a part of the last joint feels it, which may grow itself. */
  const partAt = (name: string | undefined, frame: number): Matrix =>
    name && ways.get(name)!(frame)[5] !== 1
      ? times(heldAt(movers.get(name), frame), bendAt(name, frame, true))
      : heldAt(name, frame)
  function growing(joint: Joint, long: number, toPart: boolean): Matrix {
    const end = joint.moves.find((moved) => joints[moved])
    if (!end) throw new Error('only what another joint hangs on can be longer')
    const [from, to] = [pivot(joint), pivot(joints[end])]
    const arm: [number, number] = [to[0] - from[0], to[1] - from[1]]
    return toPart ? lengthened(from, arm, long, joint.ends ?? 0) : [1, 0, 0, 1, arm[0] * (long - 1), arm[1] * (long - 1)]
  }

  /** The nearest other part that moves as this one does: the hand that holds a thing. */
  const besideIt = (part: string, chain: string[]): string | undefined =>
    [...chain].reverse().flatMap((name) => joints[name].moves.filter((moved) => moved !== part && figure[moved]))[0]

  return Object.entries(figure).map(([name, layer]) => {
    const [part] = name.split(' ')
    const chain = chainOf(part)
    if (!chain.length && layer.keys) return layer
    const moves = chain.some((name) => stirs.has(name))
    const own = changes[part] ?? {}
    const changed = Object.keys(own).map(Number)
    const frames = new Set<number>([0, ...changed, ...spans(layer.on).map(([from]) => from)])
    if (moves) for (const stop of between(stops, chain, bends, steady ? 1 : soft)) frames.add(stop)
    // What lies elsewhere from some frame on goes there at once: the frame before still has the old place.
    for (const frame of changed) if (frame > 0 && liesElsewhere(own[frame])) frames.add(frame - 1)

    const keys: Record<number, Key> = {}
    let before: Place | undefined
    for (const frame of [...frames].sort((a, b) => a - b)) {
      const state = stateAt(layer, own, frame)
      const place = placed(state.rest, partAt(chain[chain.length - 1], frame), before)
      before = place
      const jump = own[frame] && liesElsewhere(own[frame]) ? ({ jump: true } as const) : {}
      keys[frame] = { ...place, ...state.play, ...jump }
      if (own[frame]?.alpha !== undefined) keys[frame].alpha = own[frame].alpha
    }
    const { 0: first, ...later } = keys
    return {
      ...layer,
      part,
      goesWith: besideIt(part, chain),
      turn: undefined,
      ...first,
      keys: Object.keys(later).length ? later : undefined,
    }
  })
}

const liesElsewhere = (key: Key) => ['x', 'y', 'scale', 'turn', 'skew', 'middle'].some((name) => name in key)

/** The stops, and more between them, closer where a joint turns far. */
function between(stops: number[], chain: string[], bends: Map<string, Numbers[]>, fewest: number): number[] {
  return stops.flatMap((stop, i) => {
    const next = stops[i + 1]
    if (next === undefined) return [stop]
    const ways = chain.map((name) => bends.get(name)![i + 1].map((v, n) => Math.abs(v - bends.get(name)![i][n])))
    if (ways.every((way) => way.every((v) => !v))) return [stop]
    const steps = Math.min(next - stop, Math.max(fewest, Math.ceil(Math.max(...ways.map(([turn]) => turn)) / widest)))
    return Array.from({ length: steps }, (_, step) => stop + Math.round((step * (next - stop)) / steps))
  })
}

/** How a part lies at rest and plays on a frame: by the last change up to then. One in step goes on counting. */
function stateAt(layer: Layer, changes: Record<number, Key>, frame: number): { rest: Place; play: Key } {
  let rest: Place = layer
  let play: { mode?: Mode; frame?: number } = { mode: layer.mode, frame: layer.frame }
  // A part in step counts from when it comes.
  let since = spans(layer.on).findLast(([from, to]) => from <= frame && frame <= to)?.[0] ?? frame
  for (const at of Object.keys(changes).map(Number)) {
    if (at > frame) break
    const key = changes[at]
    rest = { ...rest, ...(key.turn === undefined ? {} : { skew: undefined }), ...(key.skew ? { turn: undefined } : {}), ...key }
    if (key.mode === undefined && key.frame === undefined) continue
    play = { mode: key.mode ?? (play.mode === 'free' ? undefined : play.mode), frame: key.frame ?? 0 }
    since = Math.max(since, at)
  }
  if (play.mode === undefined && play.frame === undefined) return { rest, play: {} }
  const counts = play.mode === 'inStep' || play.mode === 'inStepOnce'
  return { rest, play: { mode: play.mode ?? 'still', frame: (play.frame ?? 0) + (counts ? frame - since : 0) } }
}

const degrees = (radians: number) => (radians * 180) / Math.PI
const near = (angle: number, before: number) => angle + 360 * Math.round((before - angle) / 360)
const short = (v: number) => +v.toFixed(3)

/** Where a part lies when all that holds it has moved: its middle stays its middle, and its angles go on from those before. */
function placed(
  { x = 0, y = 0, scale = 1, turn = 0, skew = [turn, turn], middle }: Place,
  [a, b, c, d, e, f]: Matrix,
  before?: Place,
): Place {
  const [p, q, r, s] = times([a, b, c, d, 0, 0], matrix({ scale, skew }))
  const [kx, ky] = before?.skew ?? skew
  return {
    x: short(a * x + c * y + e),
    y: short(b * x + d * y + f),
    scale: [short(Math.hypot(p, q)), short(Math.hypot(r, s))],
    skew: [short(near(degrees(Math.atan2(-r, s)), kx)), short(near(degrees(Math.atan2(q, p)), ky))],
    middle,
  }
}

type More = Partial<Omit<Definition, 'layers'>> & {
  changes?: Changes
  steady?: true
  /** What lies over the figure. */
  before?: Layer[]
}
/** A clip of a figure that goes through poses, softly or steadily; as long as the last one, or as told. */
export function play(
  figure: Figure,
  joints: Joints,
  poses: Poses,
  { changes, steady, before = [], ...more }: More = {},
): Definition {
  let layers: Layer[] | undefined
  return {
    frames: Math.max(...Object.keys(poses).map(Number)) + 1,
    ...more,
    // There are hundreds of clips: each is put together when somebody first needs it.
    get layers() {
      layers ??= [...before, ...moving(figure, joints, poses, changes, steady)]
      return layers
    },
  }
}
