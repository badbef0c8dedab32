// Paints the tree of things on a canvas: in the page, and in Node for our tools.
import { BitmapCache } from './bitmap-cache.ts'
import { boxOf, dotsOf } from './bounds.ts'
import { Brush, type Canvas, type Context, Paints, release, type Workshop } from './brush.ts'
import { CachingBrush } from './caching-brush.ts'
import type { Shadow } from './definition.ts'
import type { Sight } from './fading.ts'
import { apply } from './filter.ts'
import { Drawn, Picture } from './graphics.ts'
import type { Node } from './node.ts'
import { type Matrix, multiply } from './place.ts'
import { Root } from './root.ts'

export type { Workshop } from './brush.ts'

/** A thing that was drawn once: its picture, where that lies in the thing's own units, and for which view it was made. */
type Kept = { canvas: Canvas; left: number; top: number; dots: number; fineness: number; density: number; turn: number }
/** A thing that shines, as it was painted. */
type Shining = { thing: Node; matrix: Matrix; alpha: number; depth: number }
/** After so many paintings, what wasn't needed for as long gives its memory back. */
const rest = 150
/** Larger canvases are more than some phones can hold. */
const largest = 4096
/** Dots over which a blur spreads; more wouldn't show. */
const softest = 8
const whole: Matrix = [1, 0, 0, 1, 0, 0]

/** How many parts of a thing are seen, or at least two. */
function parts(thing: Node): number {
  if (!thing.things.length) return 1
  let sum = 0
  for (const inner of thing.things) if (sum < 2 && inner?.shown && inner.visible) sum += parts(inner)
  return sum
}

export class Painter {
  private readonly paints: Paints
  /** From a thing's own units to the dots of the canvas: one matrix for each depth of the tree. */
  private readonly matrices: Matrix[] = []
  private readonly kept = new Map<Node, Kept>()
  /** For what fades. */
  private veils: Canvas[] = []
  private turn = 0
  private readonly shining: Shining[] = []
  private readonly cache: BitmapCache

  constructor(private readonly workshop: Workshop) {
    this.paints = new Paints(workshop)
    this.cache = new BitmapCache(workshop)
  }

  paint(context: Context, thing: Node, scaleX = 1, scaleY = scaleX, x = 0, y = 0): void {
    const brush = new CachingBrush(context, Math.sqrt(Math.abs(scaleX * scaleY)), this.paints, this.cache)
    const view: Matrix = [scaleX, 0, 0, scaleY, x, y]
    this.draw(brush, thing, view, 1, 0)
    if (thing instanceof Root) for (const trace of thing.traces) this.trace(brush, trace, view)
    brush.settle()
    if (++this.turn % rest === 0) this.tidy()
    this.shining.length = 0
    context.setTransform(1, 0, 0, 1, 0, 0)
    context.globalAlpha = 1
  }

  /** Paints a thing as it will be seen, over what the next painting covers: that then finds everything ready. */
  rehearse(context: Context, thing: Node, scaleX: number, scaleY: number): void {
    const brush = new Brush(context, Math.sqrt(Math.abs(scaleX * scaleY)), this.paints)
    this.draw(brush, thing, [scaleX, 0, 0, scaleY, 0, 0], 1, 0)
    this.shining.length = 0
    context.setTransform(1, 0, 0, 1, 0, 0)
    context.globalAlpha = 1
  }

  /** Gives back the memory of what hasn't been painted for a while, or of all that this painter has. */
  tidy(all = false): void {
    for (const [thing, { turn, canvas }] of this.kept) {
      if (!all && this.turn - turn < rest) continue
      release(canvas)
      this.kept.delete(thing)
    }
    this.veils.splice(0).forEach(release)
    this.paints.tidy(all)
    if (all) this.cache.clear()
  }

  private draw(brush: Brush, thing: Node, holder: Matrix, strength: number, depth: number): void {
    if (!thing.shown || !thing.visible || thing.alpha <= 0) return
    const m = multiply(this.matrix(depth), holder, thing.matrix)
    const alpha = strength * thing.alpha
    if (thing.shadow) this.shade(thing.shadow, brush, thing, m, alpha, depth)
    this.body(brush, thing, m, alpha, depth)
    if (thing.layer?.shines) this.shining.push({ thing, matrix: [...m], alpha, depth })
    if (thing.layer?.dark) this.shine(brush)
  }
  /** What lies under the dark and shines is painted over it once more. */
  private shine(brush: Brush): void {
    for (const { thing, matrix, alpha, depth } of this.shining.splice(0)) this.body(brush, thing, matrix, alpha, depth)
  }
  /** The shadow of all of it together: no part throws one on another. */
  private shade(shadow: Shadow, brush: Brush, thing: Node, m: Matrix, alpha: number, depth: number): void {
    brush.shadow(shadow, () => this.body(brush, thing, m, alpha, depth))
  }
  private trace(brush: Brush, { parts, matrix, alpha }: Sight, view: Matrix): void {
    const m = multiply(this.matrix(0), view, matrix)
    for (const part of parts) this.body(brush, part.thing, multiply(this.matrix(1), m, part.matrix), alpha, 1)
  }
  private matrix(depth: number): Matrix {
    return (this.matrices[depth] ??= [1, 0, 0, 1, 0, 0])
  }
  private body(brush: Brush, thing: Node, m: Matrix, alpha: number, depth: number): void {
    if (thing.kept) this.drawKept(brush, thing, m, alpha, depth)
    else if (thing.alpha < 1 && parts(thing) > 1) this.together(brush, thing, m, alpha, depth)
    else this.content(brush, thing, m, alpha, depth)
  }
  private content(brush: Brush, thing: Node, m: Matrix, alpha: number, depth: number): void {
    if (thing instanceof Picture || thing instanceof Drawn) brush.leaf(thing, m, alpha)
    else this.layers(brush, thing, m, alpha, depth + 1)
  }

  private layers(brush: Brush, thing: Node, m: Matrix, alpha: number, depth: number): void {
    let open: Drawn | undefined
    for (let i = thing.things.length - 1; i >= 0; i--) {
      const inner = thing.things[i]
      if (!inner?.shown) continue
      const hole = thing.hole(i)
      if (hole !== open) {
        if (open) brush.unmask()
        if (hole) brush.mask(hole, multiply(this.matrix(depth), m, hole.matrix))
        open = hole
      }
      this.draw(brush, inner, m, alpha, depth)
    }
    if (open) brush.unmask()
  }

  /** Fades a thing as one: no part is seen through another. */
  private together(brush: Brush, thing: Node, m: Matrix, alpha: number, depth: number): void {
    const [left, top, right, bottom] = dotsOf(thing, m, brush.width, brush.height)
    // What moves needs almost the same room each time.
    const [width, height] = [right - left, bottom - top].map((size) => 64 * Math.ceil(size / 64))
    if (!width || !height) return
    const [a, b, c, d, e, f] = m
    const veil = this.veils.pop() ?? this.workshop.canvas(width, height)
    if (veil.width !== width) veil.width = width
    if (veil.height !== height) veil.height = height
    const context = veil.getContext('2d') as Context
    context.setTransform(1, 0, 0, 1, 0, 0)
    context.clearRect(0, 0, width, height)
    this.content(new Brush(context, brush.density, this.paints), thing, [a, b, c, d, e - left, f - top], 1, depth)
    brush.image(veil, left, top, width, height, whole, alpha)
    this.veils.push(veil)
  }

  /** Moves the picture of a thing that was drawn once. */
  private drawKept(brush: Brush, thing: Node, m: Matrix, alpha: number, depth: number): void {
    let kept = this.kept.get(thing)
    const fineness = Math.sqrt(Math.abs(m[0] * m[3] - m[1] * m[2]))
    if (!kept || kept.density !== brush.density || kept.fineness < fineness) {
      if (kept) release(kept.canvas)
      // What grows isn't drawn anew for every step of it.
      kept = this.keep(thing, 2 ** Math.ceil(Math.log2(Math.max(fineness, 0.1))), brush.density, depth)
      if (!kept) return
      this.kept.set(thing, kept)
    }
    kept.turn = this.turn
    const { canvas, left, top, dots } = kept
    brush.image(canvas, left, top, canvas.width / dots, canvas.height / dots, m, alpha)
  }
  /** Draws the thing on a canvas of its own, through its filter. */
  private keep(thing: Node, fineness: number, density: number, depth: number): Kept | undefined {
    const box = boxOf(thing)
    if (!box) return undefined
    const filter = thing.layer?.filter
    const [softX, softY] = filter?.blur ?? [0, 0]
    const [left, top] = [box[0] - 1 - 1.6 * softX, box[1] - 1 - 1.6 * softY]
    const [width, height] = [box[2] + 1 + 1.6 * softX - left, box[3] + 1 + 1.6 * softY - top]
    const dots = Math.min(fineness, largest / width, largest / height, softest / Math.min(softX, softY))
    const canvas = this.workshop.canvas(Math.ceil(width * dots), Math.ceil(height * dots))
    const context = canvas.getContext('2d') as Context
    this.content(new Brush(context, dots, this.paints), thing, [dots, 0, 0, dots, -left * dots, -top * dots], 1, depth)
    if (filter) {
      const pixels = context.getImageData(0, 0, canvas.width, canvas.height)
      apply(filter, pixels.data, canvas.width, canvas.height, dots)
      context.putImageData(pixels, 0, 0)
    }
    return { canvas, left, top, dots, fineness, density, turn: this.turn }
  }
}
