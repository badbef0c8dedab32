// A clip: things on layers that change from frame to frame, with scripts on some frames.
import type { Layer, Mode } from './definition.ts'
import { Node } from './node.ts'
import type { Time } from './time.ts'
import { type Compiled, eased, type Track, wide } from './track.ts'

/** Makes what a layer shows. */
export type Maker = (layer: Layer) => Node

export class Clip extends Node {
  /** What its layers hold, from the top down; built when first shown or asked for. */
  readonly things: (Node | undefined)[]
  /** -1 until it has entered its first frame. */
  frame = -1
  playing = true
  /** Called on each tick, after all that the clip holds has had its turn. */
  onTick?: () => void
  private mode: Mode = 'free'
  /** It has yet to begin: its first script waits. */
  private fresh = true
  private since = 0
  private readonly keys: Int16Array

  constructor(
    private readonly told: Compiled,
    private readonly time: Time,
    private readonly make: Maker,
  ) {
    super()
    this.things = Array.from({ length: told.tracks.length })
    this.keys = new Int16Array(told.tracks.length).fill(-1)
  }

  get frames(): number {
    return this.told.frames
  }
  get tracks(): readonly Track[] {
    return this.told.tracks
  }
  get labels(): Readonly<Record<string, number>> {
    return this.told.labels
  }
  /** The label that holds now: the last one at or before this frame. */
  get label(): string {
    let [found, at] = ['', -1]
    for (const name in this.told.labels) {
      const frame = this.told.labels[name]
      if (frame <= this.frame && frame > at) [found, at] = [name, frame]
    }
    return found
  }

  /** Goes to a frame or label and stays there. */
  goto(to: string | number): void {
    this.go(to, false)
  }
  /** Goes to a frame or label and plays on from there. */
  playFrom(to: string | number): void {
    this.go(to, true)
  }
  stop(): void {
    this.playing = false
  }
  play(): void {
    this.playing = true
  }
  private go(to: string | number, playing: boolean): void {
    const frame = typeof to === 'string' ? this.told.labels[to] : Math.max(0, Math.min(this.frames - 1, to))
    if (frame === undefined || this.mode !== 'free') return
    this.playing = playing
    if (frame === this.frame) return
    this.fresh = false
    this.enter(frame)
  }

  /** A thing that it holds, by name, or by names with dots between them. */
  find<T extends Node = Clip>(path: string): T | undefined {
    const dot = path.indexOf('.')
    const name = dot < 0 ? path : path.slice(0, dot)
    const i = this.told.tracks.findIndex(({ layer }) => layer.name === name)
    if (i < 0) return undefined
    const thing = this.thing(i)
    return (dot < 0 ? thing : thing instanceof Clip ? thing.find(path.slice(dot + 1)) : undefined) as T | undefined
  }
  private thing(i: number): Node {
    const known = this.things[i]
    if (known) return known
    const { layer } = this.told.tracks[i]
    const thing = this.make(layer)
    thing.holder = this
    thing.layer = layer
    thing.deaf = !!layer.deaf
    thing.whole = !!(layer.whole || layer.button)
    thing.visible = !layer.hidden
    if (layer.button) thing.area = this.touchArea(layer)
    this.things[i] = thing
    return thing
  }

  /** A second one of a button, resting on the frame that only tells its shape. */
  private touchArea(layer: Layer): Node {
    const area = this.make(layer)
    if (area instanceof Clip) area.goto(3)
    return area
  }

  override advance(): void {
    if (this.fresh) this.begin()
    else if (this.mode === 'free' && this.playing && this.since < this.time.now) this.step()
    // From the lowest up; what a script takes away meanwhile has no further turn.
    for (let i = this.things.length - 1; i >= 0; i--) {
      const thing = this.things[i]
      if (thing?.shown && this.shown) thing.advance()
    }
    if (this.onTick && this.shown) this.time.act(this.onTick)
  }
  private step(): void {
    if (this.frames === 1) this.run()
    else if (this.frame + 1 < this.frames) this.enter(this.frame + 1)
    else this.enter(0, true)
  }
  private enter(frame: number, anew = false): void {
    this.time.begin()
    this.layOut(frame, anew)
    this.run()
    this.time.end()
  }
  private run(): void {
    const script = this.told.scripts[this.frame]
    if (!script || this.mode !== 'free') return
    this.time.begin()
    try {
      script(this, this.time.world)
    } catch (error) {
      this.time.mishap(error)
    } finally {
      this.time.end()
    }
  }

  /** Starts over, as a clip does that is shown again. */
  private restart(): void {
    this.playing = !this.layer?.button
    this.fresh = true
    this.since = this.time.seen
    this.layOut(0, true)
    this.time.later(this)
  }
  /** The first moment of its life on the stage. */
  begin(): void {
    if (!this.fresh || !this.onStage) return
    this.fresh = false
    this.since = this.time.seen
    if (this.frame < 0) this.enter(0)
    else this.run()
  }

  /** What the holder's layer makes of it: free, resting on a frame or in step. */
  private follow(mode: Mode, frame: number, count: number, appears: boolean): void {
    const was = this.mode
    this.mode = mode
    if (mode === 'free') {
      if (appears) this.restart()
      else if (was !== 'free') this.playing = true
      return
    }
    this.fresh = false
    const at = mode === 'still' ? frame : frame + count
    const own = mode === 'inStep' ? at % this.frames : Math.min(at, this.frames - 1)
    if (own !== this.frame) this.layOut(own, false)
  }

  private layOut(frame: number, anew: boolean): void {
    this.frame = frame
    const { tracks } = this.told
    for (let i = 0; i < tracks.length; i++) {
      const track = tracks[i]
      if (track.on && !track.on[frame]) {
        const gone = this.things[i]
        if (gone) gone.shown = false
        this.keys[i] = -1
        continue
      }
      const thing = this.thing(i)
      const key = track.keyOf[frame]
      const entered = key !== this.keys[i] || (anew && this.frames > 1)
      const appears = !thing.shown
      thing.shown = true
      if (entered || track.moves[key]) place(thing, track, key, frame, entered)
      this.keys[i] = key
      if (thing instanceof Clip && (entered || appears || track.mode[key] !== 'free')) {
        thing.follow(track.mode[key], track.frame[key], frame - track.starts[key], appears)
      }
    }
  }
}

function place(thing: Node, track: Track, key: number, frame: number, entered: boolean): void {
  const { values } = track
  const from = key * wide
  if (!track.moves[key]) {
    for (let n = 0; n < wide; n++) thing.put(n, values[from + n])
    if (track.fades[key]) thing.alpha = track.alpha[key]
    return
  }
  const steps = frame - track.starts[key]
  const t = eased(steps / (track.starts[key + 1] - track.starts[key]), track.ease[key])
  for (let n = 0; n < wide; n++) thing.put(n, values[from + n] + (values[from + wide + n] - values[from + n]) * t)
  const path = track.path[key]
  if (path) {
    thing.x = path[2 * steps]
    thing.y = path[2 * steps + 1]
  }
  const [alpha, next] = [track.alpha[key], track.alpha[key + 1]]
  if (alpha !== next || (entered && track.fades[key])) thing.alpha = alpha + (next - alpha) * t
}
