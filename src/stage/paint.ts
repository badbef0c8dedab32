// Paints the tree of things on a canvas: in the page, and in Node for our tools.
import type { Gradient, Shadow, Shape } from './definition.ts'
import { apply } from './filter.ts'
import { Drawn, Picture } from './leaves.ts'
import { boxOf } from './measure.ts'
import type { Node } from './node.ts'
import { type Matrix, multiply } from './place.ts'

type Context = CanvasRenderingContext2D
type Canvas = { width: number; height: number; getContext(kind: '2d'): unknown }

/** What the painter needs of the place where it works. */
export type Workshop = {
  canvas(width: number, height: number): Canvas
  path(outline: string): Path2D
  /** The loaded picture, or nothing: then nothing is drawn. */
  picture(id: string): CanvasImageSource | undefined
}

/** A thing that was drawn once: its picture, where that lies in the thing's own units, and for which view it was made. */
type Kept = { canvas: Canvas; left: number; top: number; dots: number; fineness: number; density: number }
/** Larger canvases are more than some phones can hold. */
const largest = 4096
/** Dots over which a blur spreads; more wouldn't show. */
const softest = 8

/** Whether what begins here and goes on in these two directions comes between nothing and a border. */
const reaches = (from: number, one: number, other: number, border: number): boolean =>
  from + Math.min(0, one) + Math.min(0, other) < border && from + Math.max(0, one) + Math.max(0, other) > 0

export class Painter {
  private context!: Context
  private width = 0
  private height = 0
  /** Dots of the canvas for a unit of the stage. */
  private density = 1
  /** As the context has it now. */
  private alpha = 1
  /** How far a thing is moved aside to draw only its shadow. */
  private aside = 0
  /** From a thing's own units to the dots of the canvas: one matrix for each depth of the tree. */
  private readonly matrices: Matrix[] = []
  private readonly paths = new Map<string, Path2D>()
  private readonly gradients = new WeakMap<Gradient, CanvasGradient>()
  private readonly kept = new WeakMap<Node, Kept>()

  constructor(private readonly workshop: Workshop) {}

  paint(context: Context, thing: Node, scaleX = 1, scaleY = scaleX, x = 0, y = 0): void {
    this.begin(context, Math.sqrt(Math.abs(scaleX * scaleY)))
    this.draw(thing, [scaleX, 0, 0, scaleY, x, y], 1, 0)
    context.setTransform(1, 0, 0, 1, 0, 0)
    this.fade(1)
  }
  private begin(context: Context, density: number): void {
    this.context = context
    this.width = context.canvas.width
    this.height = context.canvas.height
    this.density = density
    this.alpha = context.globalAlpha
  }

  private draw(thing: Node, holder: Matrix, strength: number, depth: number): void {
    if (!thing.shown || !thing.visible || thing.alpha <= 0) return
    this.matrices[depth] ??= [1, 0, 0, 1, 0, 0]
    const m = multiply(this.matrices[depth], holder, thing.matrix)
    const alpha = strength * thing.alpha
    if (thing.shadow) this.shade(thing.shadow, thing, m, alpha, depth)
    if (thing.kept) this.drawKept(thing, m, alpha, depth)
    else this.content(thing, m, alpha, depth)
  }
  private content(thing: Node, m: Matrix, alpha: number, depth: number): void {
    if (thing instanceof Picture) this.picture(thing, m, alpha)
    else if (thing instanceof Drawn) this.shapes(thing.seen, m, alpha)
    else this.layers(thing, m, alpha, depth)
  }

  private layers(thing: Node, m: Matrix, alpha: number, depth: number): void {
    const { context } = this
    let open: Drawn | undefined
    let before = 1
    for (let i = thing.things.length - 1; i >= 0; i--) {
      const inner = thing.things[i]
      if (!inner?.shown) continue
      const hole = thing.hole(i)
      if (hole !== open) {
        if (open) context.restore()
        if (open) this.alpha = before
        if (hole) {
          before = this.alpha
          context.save()
          this.place(multiply((this.matrices[depth + 1] ??= [1, 0, 0, 1, 0, 0]), m, hole.matrix))
          context.clip(this.path(hole.drawing[0].outline))
        }
        open = hole
      }
      this.draw(inner, m, alpha, depth + 1)
    }
    if (open) context.restore()
    if (open) this.alpha = before
  }

  private picture({ id, width, height }: Picture, m: Matrix, alpha: number): void {
    const source = this.workshop.picture(id)
    if (!source || !this.inSight(m, width, height)) return
    this.place(m)
    this.fade(alpha)
    this.context.drawImage(source, 0, 0, width, height)
  }
  private inSight(m: Matrix, width: number, height: number): boolean {
    if (this.aside) return true
    return reaches(m[4], m[0] * width, m[2] * height, this.width) && reaches(m[5], m[1] * width, m[3] * height, this.height)
  }

  private shapes(shapes: readonly Shape[], m: Matrix, alpha: number): void {
    const { context } = this
    this.place(m)
    this.fade(alpha)
    for (const { outline, fill, line, width = 1 } of shapes) {
      const path = this.path(outline)
      if (fill) {
        context.fillStyle = typeof fill === 'string' ? fill : this.gradient(fill)
        context.fill(path)
      }
      if (line) {
        context.strokeStyle = line
        context.lineWidth = width
        context.lineCap = context.lineJoin = 'round'
        context.stroke(path)
      }
    }
  }
  private path(outline: string): Path2D {
    let path = this.paths.get(outline)
    if (!path) this.paths.set(outline, (path = this.workshop.path(outline)))
    return path
  }
  private gradient(fill: Gradient): CanvasGradient {
    let gradient = this.gradients.get(fill)
    if (!gradient) {
      const { context } = this
      gradient = 'linear' in fill ? context.createLinearGradient(...fill.linear) : context.createRadialGradient(...fill.radial)
      for (const [at, colour] of fill.stops) gradient.addColorStop(at, colour)
      this.gradients.set(fill, gradient)
    }
    return gradient
  }
  private place(m: Matrix): void {
    this.context.setTransform(m[0], m[1], m[2], m[3], m[4] - this.aside, m[5])
  }
  private fade(alpha: number): void {
    if (alpha !== this.alpha) this.context.globalAlpha = this.alpha = alpha
  }

  /** The shadow of all of it together: no part throws one on another. */
  private shade({ colour, x = 0, y = 0, blur }: Shadow, thing: Node, m: Matrix, alpha: number, depth: number): void {
    const { context, density, alpha: before, aside } = this
    context.save()
    this.aside = 2 * largest
    context.shadowColor = colour
    context.shadowOffsetX = x * density + this.aside
    context.shadowOffsetY = y * density
    context.shadowBlur = blur * density
    if (thing.kept) this.drawKept(thing, m, alpha, depth)
    else this.content(thing, m, alpha, depth)
    context.restore()
    this.alpha = before
    this.aside = aside
  }

  private drawKept(thing: Node, m: Matrix, alpha: number, depth: number): void {
    let kept = this.kept.get(thing)
    const seen = Math.sqrt(Math.abs(m[0] * m[3] - m[1] * m[2]))
    if (!kept || kept.density !== this.density || kept.fineness < seen) {
      // What grows isn't drawn anew for every step of it.
      kept = this.keep(thing, 2 ** Math.ceil(Math.log2(Math.max(seen, 0.1))), depth)
      if (!kept) return
      this.kept.set(thing, kept)
    }
    const { canvas, left, top, dots } = kept
    this.place(m)
    this.fade(alpha)
    this.context.drawImage(canvas as CanvasImageSource, left, top, canvas.width / dots, canvas.height / dots)
  }
  /** Draws the thing on a canvas of its own, through its filter. */
  private keep(thing: Node, fineness: number, depth: number): Kept | undefined {
    const box = boxOf(thing)
    if (!box) return undefined
    const filter = thing.layer?.filter
    const [softX, softY] = filter?.blur ?? [0, 0]
    const [left, top] = [box[0] - 1 - 1.6 * softX, box[1] - 1 - 1.6 * softY]
    const [width, height] = [box[2] + 1 + 1.6 * softX - left, box[3] + 1 + 1.6 * softY - top]
    const dots = Math.min(fineness, largest / width, largest / height, softest / Math.min(softX, softY))
    const canvas = this.workshop.canvas(Math.ceil(width * dots), Math.ceil(height * dots))
    const { context, density, aside } = this
    const own = canvas.getContext('2d') as Context
    this.begin(own, dots)
    this.aside = 0
    this.content(thing, [dots, 0, 0, dots, -left * dots, -top * dots], 1, depth)
    if (filter) {
      const pixels = own.getImageData(0, 0, canvas.width, canvas.height)
      apply(filter, pixels.data, canvas.width, canvas.height, dots)
      own.putImageData(pixels, 0, 0)
    }
    this.begin(context, density)
    this.aside = aside
    return { canvas, left, top, dots, fineness, density }
  }
}
