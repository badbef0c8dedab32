// A brush that lets things wait for one another: what rests together is shown as a still.
import type { BitmapCache } from './bitmap-cache.ts'
import { Brush, type Context, type Image, type Leaf, type Paints } from './brush.ts'
import type { Shadow } from './definition.ts'
import { type Drawn, Picture } from './graphics.ts'
import type { Matrix } from './place.ts'

const whole: Matrix = [1, 0, 0, 1, 0, 0]

export class CachingBrush extends Brush {
  private row: NonNullable<ReturnType<BitmapCache['look']>>[] = []
  /** Behind a mask, and where only a shadow is wanted, everything is drawn at once. */
  private hurried = 0

  constructor(
    context: Context,
    density: number,
    paints: Paints,
    private readonly cache: BitmapCache,
  ) {
    super(context, density, paints)
    cache.begin()
  }

  override leaf(leaf: Leaf, m: Matrix, alpha: number): void {
    // Light depends on what lies below.
    const light = !(leaf instanceof Picture) && leaf.seen.some((shape) => shape.light)
    const look = this.hurried || light ? undefined : this.cache.look(leaf, m, alpha)
    if (look) return void this.row.push(look)
    this.settle()
    super.leaf(leaf, m, alpha)
  }
  /** Draws all that waits. */
  settle(): void {
    const { row, cache, width, height, density, paints } = this
    if (!row.length) return
    this.row = []
    for (let i = 0; i < row.length; ) {
      const still = cache.find(row, i) ?? cache.make(row, i, width, height, (context) => new Brush(context, density, paints))
      if (still) super.image(still.canvas, still.left, still.top, still.canvas.width, still.canvas.height, whole, 1)
      else super.leaf(row[i].leaf, row[i].matrix, row[i].alpha)
      i += still?.looks.length ?? 1
    }
  }

  override image(source: Image, x: number, y: number, width: number, height: number, m: Matrix, alpha: number): void {
    this.settle()
    super.image(source, x, y, width, height, m, alpha)
  }
  override mask(hole: Drawn, m: Matrix): void {
    this.settle()
    this.hurried++
    super.mask(hole, m)
  }
  override unmask(): void {
    this.hurried--
    super.unmask()
  }
  override shadow(shadow: Shadow, draw: () => void): void {
    this.settle()
    this.hurried++
    super.shadow(shadow, draw)
    this.hurried--
  }
}
