// Decodes the pictures that will be needed soon, and frees those that won't.
import { Picture } from '../engine/graphics.ts'
import type { Node } from '../engine/node.ts'
import type { Stage } from '../engine/stage.ts'
import { usedPictures } from '../library/used-pictures.ts'
import { allOpen, closeAllBut, isOpen, open } from './pictures.ts'

/** The longest wait for a picture, in milliseconds. */
const longest = 3000

export class PicturePreparation {
  private search?: Generator<string | undefined>
  private coming: string[] = []
  private things: Iterator<Node | undefined> = [].values()
  private readonly wanted = new Set<string>()
  /** When the first picture was found missing. */
  private waits?: number

  /** The first of these screens is shown now, the others may be next. */
  readonly expect = (...screens: string[]): void => {
    this.search = usedPictures(screens)
    this.coming = screens.slice(1)
    this.wanted.clear()
  }
  get busy(): boolean {
    return !!this.search
  }
  /** Works for at most so many milliseconds. */
  work(most: number): void {
    const end = performance.now() + most
    while (this.search && performance.now() < end) {
      const { value, done } = this.search.next()
      if (value) {
        this.wanted.add(value)
        open(value)
      }
      if (!done) continue
      this.search = undefined
      closeAllBut(this.wanted)
    }
  }

  /** A node of one of these screens that can be painted in advance, when its pictures are ready. */
  next(stage: Stage): Node | undefined {
    if (this.search || !allOpen()) return undefined
    const { value, done } = this.things.next()
    const screen = done && this.coming.pop()
    if (screen) this.things = stage.prepare(screen).things.values()
    return value
  }

  /** Whether all pictures that a node shows now are ready. */
  has(thing: Node): boolean {
    const complete = (!this.search && allOpen()) || this.finds(thing)
    this.waits = complete ? undefined : (this.waits ?? performance.now())
    return complete || performance.now() - this.waits! > longest
  }
  private finds(thing: Node): boolean {
    if (!thing.shown || !thing.visible) return true
    if (thing instanceof Picture) return isOpen(thing.id)
    let all = true
    // No early return: all missing pictures are requested at once.
    for (const inner of thing.things) if (inner && !this.finds(inner)) all = false
    return all
  }
}
