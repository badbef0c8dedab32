// Movements in milliseconds, for panels and buttons.
import type { Node } from './node.ts'

type Property = 'x' | 'y' | 'scale' | 'alpha'
export type Ease = (t: number) => number
export const ease = {
  steady: (t: number) => t,
  sineOut: (t: number) => Math.sin((t * Math.PI) / 2),
  quadInOut: (t: number) => (t < 0.5 ? 2 * t * t : 1 - 2 * (1 - t) ** 2),
  /** Overshoots a little at the end, or draws back a little at the start. */
  backOut: (t: number) => 1 - (1 - t) ** 2 * (2.7 * (1 - t) - 1.7),
  backIn: (t: number) => t * t * (2.7 * t - 1.7),
} satisfies Record<string, Ease>

type Move = {
  thing: Node
  property: Property
  from: number
  to: number
  began: number
  lasts: number
  ease: Ease
  then?: () => void
}

export class Tweens {
  private moves: Move[] = []
  private now = 0

  get busy(): boolean {
    return this.moves.length > 0
  }

  /** Moves one property to a value. A newer movement of the same property takes the place of the older one, and of what was to follow it. */
  to(thing: Node, property: Property, to: number, lasts: number, by: Ease = ease.steady, then?: () => void): void {
    this.moves = this.moves.filter((move) => move.thing !== thing || move.property !== property)
    this.moves.push({ thing, property, from: thing[property], to, began: this.now, lasts, ease: by, then })
  }
  /** Ends all movements of a thing where it is. */
  stop(thing: Node): void {
    this.moves = this.moves.filter((move) => move.thing !== thing)
  }
  /** A thing that is gone takes its movements with it. */
  advance(milliseconds: number): void {
    this.now += milliseconds
    for (const move of [...this.moves]) {
      if (!this.moves.includes(move)) continue
      const t = Math.min(1, (this.now - move.began) / move.lasts)
      if (move.thing.onStage) move.thing[move.property] = move.from + (move.to - move.from) * move.ease(t)
      if (t < 1 && move.thing.onStage) continue
      this.moves = this.moves.filter((other) => other !== move)
      if (move.thing.onStage) move.then?.()
    }
  }
}
