// What every thing on the stage has: a place in what holds it, and whether it is seen and takes taps.
import type { Layer } from './definition.ts'

const radian = Math.PI / 180

export abstract class Node {
  holder?: Node
  /** Whether the layer that holds it shows it now. */
  shown = false
  /** Whether code lets it be seen. */
  visible = true
  alpha = 1
  /** Deaf things let taps through to what lies below. */
  deaf = false
  /** Is tapped as one thing, whatever part of it is touched. */
  whole = false
  /** What it is called when somebody taps it. */
  title = ''
  /** How it was told, where a clip holds it. */
  layer?: Layer
  /** What is touched in its stead: a button's own shape, whatever it shows. */
  area?: Node

  private place = [0, 0, 1, 1, 0, 0, 0, 0]
  private stale = true
  private readonly transform = new Float64Array([1, 0, 0, 1, 0, 0])

  /** Numbers in the order of a track: x, y, scaleX, scaleY, skewX, skewY, middleX, middleY. */
  put(index: number, value: number): void {
    if (this.place[index] === value) return
    this.place[index] = value
    this.stale = true
  }
  get x(): number {
    return this.place[0]
  }
  set x(value: number) {
    this.put(0, value)
  }
  get y(): number {
    return this.place[1]
  }
  set y(value: number) {
    this.put(1, value)
  }
  get scaleX(): number {
    return this.place[2]
  }
  set scaleX(value: number) {
    this.put(2, value)
  }
  get scaleY(): number {
    return this.place[3]
  }
  set scaleY(value: number) {
    this.put(3, value)
  }
  /** Both scales at once; reads as the upright one. */
  get scale(): number {
    return this.place[3]
  }
  set scale(value: number) {
    this.put(2, value)
    this.put(3, value)
  }

  /** From its own units to its holder's. */
  get matrix(): Float64Array {
    if (this.stale) {
      const [x, y, sx, sy, kx, ky, mx, my] = this.place
      const m = this.transform
      m[0] = Math.cos(ky * radian) * sx
      m[1] = Math.sin(ky * radian) * sx
      m[2] = -Math.sin(kx * radian) * sy
      m[3] = Math.cos(kx * radian) * sy
      m[4] = x - mx * m[0] - my * m[2]
      m[5] = y - mx * m[1] - my * m[3]
      this.stale = false
    }
    return this.transform
  }

  /** Whether it and all that holds it is on the stage now. */
  get onStage(): boolean {
    return this.shown && !!this.holder?.onStage
  }

  /** A point of the stage in this thing's own units. */
  toLocal(x: number, y: number): { x: number; y: number } {
    const from = this.holder ? this.holder.toLocal(x, y) : { x, y }
    const [a, b, c, d, e, f] = this.matrix
    const k = a * d - b * c || 1e-9
    const [dx, dy] = [from.x - e, from.y - f]
    return { x: (d * dx - c * dy) / k, y: (a * dy - b * dx) / k }
  }
  /** A point of this thing on the stage. */
  toStage(x: number, y: number): { x: number; y: number } {
    const [a, b, c, d, e, f] = this.matrix
    const [px, py] = [a * x + c * y + e, b * x + d * y + f]
    return this.holder ? this.holder.toStage(px, py) : { x: px, y: py }
  }

  /** One tick of its own life. */
  advance(): void {}
}

/** Holds what code puts on the stage, the newest on top. */
export class Group extends Node {
  readonly things: Node[] = []
  /** The lowest group of all is the stage itself. */
  constructor(private readonly isStage = false) {
    super()
  }
  override get onStage(): boolean {
    return this.isStage || super.onStage
  }
  add<T extends Node>(thing: T): T {
    thing.holder = this
    thing.shown = true
    this.things.push(thing)
    return thing
  }
  remove(thing: Node): void {
    const i = this.things.indexOf(thing)
    if (i < 0) return
    this.things.splice(i, 1)
    thing.shown = false
    thing.holder = undefined
  }
  override advance(): void {
    for (let i = 0; i < this.things.length; i++) {
      const thing = this.things[i]
      thing.advance()
      // A thing that went while it had its turn has given its place to the next one.
      if (this.things[i] !== thing) i--
    }
  }
}
