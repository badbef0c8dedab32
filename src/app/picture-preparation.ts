// Behind the scenes: what may be seen soon is made ready before its time, and what won't be seen for long is put away.
import { Picture } from '../engine/graphics.ts'
import type { Node } from '../engine/node.ts'
import { usedPictures } from '../library/used-pictures.ts'
import { allOpen, closeAllBut, isOpen, open } from './pictures.ts'

/** Nobody waits longer for a picture, in milliseconds. */
const longest = 3000

export class PicturePreparation {
  private search?: Generator<string | undefined>
  private readonly wanted = new Set<string>()
  /** Since when something has been missing. */
  private waits?: number

  /** These screens are seen now, or may follow. */
  readonly expect = (...screens: string[]): void => {
    this.search = usedPictures(screens)
    this.wanted.clear()
  }
  get busy(): boolean {
    return !!this.search
  }
  /** For so many milliseconds. */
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

  /** Whether all that is seen of a thing can be drawn. */
  has(thing: Node): boolean {
    const complete = (!this.search && allOpen()) || this.finds(thing)
    this.waits = complete ? undefined : (this.waits ?? performance.now())
    return complete || performance.now() - this.waits! > longest
  }
  private finds(thing: Node): boolean {
    if (!thing.shown || !thing.visible) return true
    if (thing instanceof Picture) return isOpen(thing.id)
    let all = true
    // All that are missing are asked for at once.
    for (const inner of thing.things) if (inner && !this.finds(inner)) all = false
    return all
  }
}
