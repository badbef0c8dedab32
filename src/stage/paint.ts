// Paints the tree of things on a canvas: in the page, and in Node for our tools.
import { Clip } from './clip.ts'
import type { Fill, Shadow, Shape } from './definition.ts'
import { apply } from './filter.ts'
import { Drawn, Picture } from './leaves.ts'
import { boxOf } from './measure.ts'
import type { Node } from './node.ts'
import { Root } from './root.ts'

type Context = CanvasRenderingContext2D
type Canvas = { width: number; height: number; getContext(kind: '2d'): unknown }

/** What the painter needs of the place where it works. */
export type Workshop = {
  canvas(width: number, height: number): Canvas
  path(outline: string): Path2D
  /** The loaded picture, or nothing: then nothing is drawn. */
  picture(id: string): CanvasImageSource | undefined
}

/** A thing that was drawn once: its picture, and where that lies in the thing's own units. */
type Kept = { canvas: Canvas; left: number; top: number; density: number; at: number }

export class Painter {
  private context!: Context
  /** Dots of the canvas for a unit of the stage. */
  private density = 1
  private readonly paths = new WeakMap<object, Path2D>()
  private readonly fills = new WeakMap<object, CanvasGradient>()
  private readonly kept = new WeakMap<Node, Kept>()

  constructor(private readonly workshop: Workshop) {}

  paint(context: Context, thing: Node, scaleX = 1, scaleY = scaleX, x = 0, y = 0): void {
    this.context = context
    this.density = Math.sqrt(Math.abs(scaleX * scaleY))
    this.draw(thing, scaleX, 0, 0, scaleY, x, y, 1)
    context.setTransform(1, 0, 0, 1, 0, 0)
    context.globalAlpha = 1
  }

  private draw(thing: Node, a: number, b: number, c: number, d: number, e: number, f: number, alpha: number): void {
    const m = thing.matrix
    const own = alpha * thing.alpha
    const [na, nb, nc, nd] = [a * m[0] + c * m[1], b * m[0] + d * m[1], a * m[2] + c * m[3], b * m[2] + d * m[3]]
    const [ne, nf] = [a * m[4] + c * m[5] + e, b * m[4] + d * m[5] + f]
    const { layer } = thing
    if (layer && (layer.filter || layer.once)) this.drawKept(thing, na, nb, nc, nd, ne, nf, own)
    else if (layer?.shadow) this.shaded(layer.shadow, () => this.content(thing, na, nb, nc, nd, ne, nf, own))
    else this.content(thing, na, nb, nc, nd, ne, nf, own)
  }

  private content(thing: Node, a: number, b: number, c: number, d: number, e: number, f: number, alpha: number): void {
    const { context } = this
    if (thing instanceof Picture) {
      const source = this.workshop.picture(thing.id)
      if (!source) return
      context.setTransform(a, b, c, d, e, f)
      context.globalAlpha = alpha
      context.drawImage(source, 0, 0, thing.width, thing.height)
    } else if (thing instanceof Drawn) {
      context.setTransform(a, b, c, d, e, f)
      context.globalAlpha = alpha
      for (let i = 0; i < thing.drawing.length; i++) if (thing.forms[i].seen) this.shape(thing.drawing[i])
    } else if (thing instanceof Clip) {
      this.layers(thing, a, b, c, d, e, f, alpha)
    } else if (thing instanceof Root) {
      for (const inner of [...thing.things].reverse())
        if (inner.visible && inner.alpha > 0) this.draw(inner, a, b, c, d, e, f, alpha)
    }
  }

  private layers(clip: Clip, a: number, b: number, c: number, d: number, e: number, f: number, alpha: number): void {
    const { context } = this
    let open: Drawn | undefined
    for (let i = clip.things.length - 1; i >= 0; i--) {
      const inner = clip.things[i]
      if (!inner?.shown || !inner.visible || inner.alpha <= 0) continue
      const seen = clip.tracks[i].mask?.at(clip.frame)
      if (seen !== open) {
        if (open) context.restore()
        open = seen
        if (seen) {
          context.save()
          const m = seen.matrix
          context.setTransform(
            a * m[0] + c * m[1],
            b * m[0] + d * m[1],
            a * m[2] + c * m[3],
            b * m[2] + d * m[3],
            a * m[4] + c * m[5] + e,
            b * m[4] + d * m[5] + f,
          )
          context.clip(this.path(seen, seen.drawing[0].outline))
        }
      }
      this.draw(inner, a, b, c, d, e, f, alpha)
    }
    if (open) context.restore()
  }

  private shape(shape: Shape): void {
    const { context } = this
    const path = this.path(shape, shape.outline)
    const { fill, line, width = 1 } = shape
    if (typeof fill === 'object' && 'picture' in fill) {
      const source = this.workshop.picture(fill.picture)
      context.save()
      context.clip(path)
      if (source) context.drawImage(source, fill.x ?? 0, fill.y ?? 0)
      context.restore()
    } else if (fill) {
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
  private path(owner: object, outline: string): Path2D {
    let path = this.paths.get(owner)
    if (!path) this.paths.set(owner, (path = this.workshop.path(outline)))
    return path
  }
  private gradient(fill: Exclude<Fill, string | { picture: string }>): CanvasGradient {
    let gradient = this.fills.get(fill)
    if (!gradient) {
      gradient =
        'linear' in fill ? this.context.createLinearGradient(...fill.linear) : this.context.createRadialGradient(...fill.radial)
      for (const [at, colour] of fill.stops) gradient.addColorStop(at, colour)
      this.fills.set(fill, gradient)
    }
    return gradient
  }

  private shaded({ colour, x = 0, y = 0, blur }: Shadow, draw: () => void): void {
    const { context, density } = this
    context.save()
    context.shadowColor = colour
    context.shadowOffsetX = x * density
    context.shadowOffsetY = y * density
    context.shadowBlur = blur * density
    draw()
    context.restore()
  }

  private drawKept(thing: Node, a: number, b: number, c: number, d: number, e: number, f: number, alpha: number): void {
    const [seen, finest] = [Math.sqrt(Math.abs(a * d - b * c)), 2 * this.density]
    let kept = this.kept.get(thing)
    // One that grows is drawn anew now and then, with something to spare.
    const outgrown = !!kept && seen > kept.density && kept.density < finest
    if (!kept || kept.at !== this.density || outgrown) {
      const made = this.keep(thing, Math.min(finest, Math.max(0.1, outgrown ? seen * 1.4 : seen)))
      if (!made) return
      this.kept.set(thing, (kept = made))
    }
    const { canvas, left, top, density } = kept
    this.context.setTransform(a, b, c, d, e, f)
    this.context.globalAlpha = alpha
    this.context.drawImage(canvas as CanvasImageSource, left, top, canvas.width / density, canvas.height / density)
  }
  /** Draws the thing aside, at the density at which it is seen, with its filter and shadow. */
  private keep(thing: Node, density: number): Kept | undefined {
    const box = boxOf(thing)
    if (!box) return undefined
    const { filter, shadow } = thing.layer ?? {}
    const [softX, softY] = filter?.blur ?? [0, 0]
    const round = shadow ? shadow.blur + Math.max(Math.abs(shadow.x ?? 0), Math.abs(shadow.y ?? 0)) : 0
    const [roomX, roomY] = [1 + softX * 1.6 + round, 1 + softY * 1.6 + round]
    const [left, top] = [box[0] - roomX, box[1] - roomY]
    const canvas = this.workshop.canvas(Math.ceil((box[2] + roomX - left) * density), Math.ceil((box[3] + roomY - top) * density))
    const { context, density: before } = this
    this.context = canvas.getContext('2d') as Context
    this.density = density
    const draw = () => this.content(thing, density, 0, 0, density, -left * density, -top * density, 1)
    if (shadow) this.shaded(shadow, draw)
    else draw()
    if (filter) {
      const pixels = this.context.getImageData(0, 0, canvas.width, canvas.height)
      apply(filter, pixels.data, canvas.width, canvas.height, density)
      this.context.putImageData(pixels, 0, 0)
    }
    this.context = context
    this.density = before
    return { canvas, left, top, density, at: before }
  }
}
