// A brush that asks for all that painting needs, without painting it: the browser then has it ready when it is shown.
import { Brush, type Context, type Image, type Leaf, type Paints } from './brush.ts'
import { Picture } from './graphics.ts'
import type { Matrix } from './place.ts'

/** In paintings: a page may be read aloud for minutes before its level begins. */
const untilShown = 20_000

export type Enough = (pixels: number) => boolean

export class Rehearsal extends Brush {
  /**
   * `dot` is a canvas of one pixel; `ready` are all pictures that were rehearsed before. `enough` hears how many pixels the
   * browser was asked for, and tells whether the rest must wait.
   */
  constructor(
    context: Context,
    density: number,
    paints: Paints,
    private readonly dot: Context,
    private readonly ready: WeakSet<Image>,
    private readonly enough: Enough,
  ) {
    super(context, density, paints, untilShown)
  }
  override leaf(leaf: Leaf, m: Matrix, alpha: number): void {
    if (leaf instanceof Picture) super.leaf(leaf, m, alpha)
  }
  /** One pixel is enough: a graphics card gets the whole picture when any of it is painted for the first time. */
  override image(source: Image): void {
    if (this.ready.has(source)) return
    this.ready.add(source)
    this.dot.drawImage(source, 0, 0, 1, 1, 0, 0, 1, 1)
    // Only after something new, or it would never come to an end.
    this.tired = this.enough(source.width * source.height)
  }
  override mask(): void {}
  override unmask(): void {}
  override shadow(_: unknown, draw: () => void): void {
    draw()
  }
}
