// What is seen at the ends of the tree: pictures and drawings.
import type { Drawing } from './definition.ts'
import { Node } from './node.ts'
import { flatten, type Loop } from './outline.ts'

/** A picture by its id, drawn into its own size whatever the density of its file. */
export class Picture extends Node {
  constructor(
    readonly id: string,
    readonly width: number,
    readonly height: number,
  ) {
    super()
  }
}

export type Form = { loops: Loop[]; strength: number; box: [left: number, top: number, right: number, bottom: number] }

const forms = new WeakMap<Drawing, Form[]>()
const opacity = /rgba\([^)]*,\s*([\d.]+)\s*\)/
const strengthOf = (fill: unknown): number =>
  fill === undefined ? 0 : typeof fill === 'string' ? Number(opacity.exec(fill)?.[1] ?? 1) : 1

/** Shapes, told as outlines. */
export class Drawn extends Node {
  constructor(readonly drawing: Drawing) {
    super()
  }
  /** Its outlines as numbers, for touch and measure; worked out once for all that show the same drawing. */
  get forms(): Form[] {
    let known = forms.get(this.drawing)
    if (!known) {
      known = this.drawing.map(({ outline, fill }) => {
        const loops = flatten(outline)
        const points = loops.flat()
        const [xs, ys] = [points.filter((_, i) => i % 2 === 0), points.filter((_, i) => i % 2)]
        return { loops, strength: strengthOf(fill), box: [Math.min(...xs), Math.min(...ys), Math.max(...xs), Math.max(...ys)] }
      })
      forms.set(this.drawing, known)
    }
    return known
  }
}
