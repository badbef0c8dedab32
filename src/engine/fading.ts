// Bubbles come and go softly. For the story they are there or gone at once: only what is seen of them takes a moment.
import type { Clip } from './clip.ts'
import type { Node } from './node.ts'
import { type Matrix, multiply } from './place.ts'
import type { Root } from './root.ts'

/** So many ticks until all of it is seen. */
const comes = 3
/** What is left of it from tick to tick when it has gone, and when that is as good as nothing. */
const [stays, nothing] = [0.6, 0.1]

/** How something is seen on the stage: its parts from the lowest up, each as it lies. */
export type Sight = { parts: { thing: Node; matrix: Matrix }[]; matrix: Matrix; alpha: number }
/** How it was last seen, on which of its frames, and for how many ticks: none if it wasn't. */
type Watched = Sight & { thing: Clip; frame: number; ticks: number }

const parts = ({ things }: Clip): Sight['parts'] =>
  things.flatMap((thing) => (thing?.shown ? [{ thing, matrix: [...thing.matrix] as Matrix }] : [])).reverse()

export class Fading {
  private readonly watched: Watched[] = []
  private spare: Matrix = [1, 0, 0, 1, 0, 0]

  constructor(private readonly root: Root) {}

  watch(thing: Clip): void {
    this.watched.push({ thing, frame: -1, ticks: 0, parts: [], matrix: [1, 0, 0, 1, 0, 0], alpha: 0 })
  }

  tick(): void {
    const { traces } = this.root
    for (const trace of traces) trace.alpha *= stays
    while (traces[0]?.alpha < nothing) traces.shift()
    for (let i = this.watched.length - 1; i >= 0; i--) this.look(this.watched[i], i)
  }
  private look(one: Watched, i: number): void {
    const { traces } = this.root
    const { thing } = one
    const alpha = this.strength(thing)
    if (alpha === undefined) {
      // Its whole screen has gone.
      this.watched.splice(i, 1)
      traces.length = 0
      return
    }
    if (one.ticks && (!alpha || one.frame !== thing.frame)) {
      traces.push({ parts: one.parts, matrix: [...one.matrix], alpha: one.alpha * stays })
      one.ticks = 0
    }
    if (!alpha) return
    if (!one.ticks) one.parts = parts(thing)
    if (one.ticks < comes) {
      one.ticks++
      for (const part of one.parts) part.thing.alpha = one.ticks / comes
    }
    one.frame = thing.frame
    one.alpha = alpha
    this.place(one)
  }
  /** Writes down where it lies on the stage. */
  private place(one: Watched): void {
    for (let n = 0; n < 6; n++) one.matrix[n] = one.thing.matrix[n]
    for (let node = one.thing.holder; node; node = node.holder) {
      const { matrix } = one
      one.matrix = multiply(this.spare, node.matrix, matrix)
      this.spare = matrix
    }
  }
  /** How much is seen of a thing, with all that holds it. There is no telling where that isn't on the stage. */
  private strength(thing: Node): number | undefined {
    let alpha = 1
    let node = thing
    for (; node.holder; node = node.holder) alpha *= node.shown && node.visible ? node.alpha : 0
    return node === this.root ? alpha : undefined
  }
}
