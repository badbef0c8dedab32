// The beat that all clips share: which tick it is, and which scripts still wait for their turn.
import type { World } from './definition.ts'

type Waiting = { begin(): void }

export class Time {
  /** The tick that is under way, or was the last one. */
  now = 0
  /** What the scripts are given. */
  world!: World
  /** Called with what a script throws; a story for children goes on. */
  mishap: (error: unknown) => void = (error) => {
    throw error
  }
  private ticking = false
  private depth = 0
  private waiting: Waiting[] = []

  /** The tick in which something that is shown now is first seen. */
  get seen(): number {
    return this.ticking ? this.now : this.now + 1
  }

  tick(walk: () => void): void {
    this.now++
    this.ticking = true
    walk()
    this.ticking = false
  }

  /** What a clip that was just shown does first, it does after the running script. */
  later(waiting: Waiting): void {
    this.waiting.push(waiting)
  }

  /** Does something as one step: clips that it shows begin when all of it is done. */
  act(step: () => void): void {
    this.begin()
    try {
      step()
    } catch (error) {
      this.mishap(error)
    } finally {
      this.end()
    }
  }
  begin(): void {
    this.depth++
  }
  end(): void {
    if (this.depth > 1) {
      this.depth--
      return
    }
    for (let i = 0; i < this.waiting.length; i++) this.waiting[i].begin()
    this.waiting.length = 0
    this.depth = 0
  }
}
