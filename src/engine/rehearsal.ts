// A brush that asks for all that painting needs, without painting it: the browser then has it ready when it is shown.
import { Brush, type Context, type Image, type Leaf, type Paints } from './brush.ts'
import { Picture } from './graphics.ts'
import type { Matrix } from './place.ts'

/** In paintings: a page may be read aloud for minutes before its level begins. */
const untilShown = 20_000

export class Rehearsal extends Brush {
  /** How many pixels the browser has been asked for. */
  pixels = 0

  /** `dot` is a canvas of one pixel; `ready` are all pictures that were rehearsed before. */
  constructor(
    context: Context,
    density: number,
    paints: Paints,
    private readonly dot: Context,
    private readonly ready: WeakSet<Image>,
  ) {
    super(context, density, paints, untilShown)
  }
  override leaf(leaf: Leaf, m: Matrix, alpha: number): void {
    if (leaf instanceof Picture) super.leaf(leaf, m, alpha)
  }
  /** One pixel is enough: a graphics card gets the whole picture when any of it is painted for the first time. */
  protected override put(source: Image): void {
    if (this.ready.has(source)) return
    this.ready.add(source)
    this.pixels += source.width * source.height
    this.dot.drawImage(source, 0, 0, 1, 1, 0, 0, 1, 1)
  }
  override mask(): void {}
  override unmask(): void {}
  override shadow(_: unknown, draw: () => void): void {
    draw()
  }
}
