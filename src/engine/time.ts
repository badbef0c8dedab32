// The beat that all clips share: which tick it is, and which scripts still wait for their turn.
import type { Clip } from './clip.ts'
import type { Script, World } from './definition.ts'
import type { Changes } from './hand-over.ts'
import type { PoseBlend } from './pose-blend.ts'

export class Time {
  /** The tick that is under way, or was the last one. */
  now = 0
  /** What the scripts are given. */
  world!: World
  /** Called with what a script throws; a story for children goes on. */
  mishap: (error: unknown) => void = (error) => {
    throw error
  }
  /** As long as something changes hands: what happens to others meanwhile. */
  changes?: Changes
  /** Who is on his way out of one hand into another. He comes last in each tick: whoever has him moves, too. */
  handed: PoseBlend[] = []
  private ticking = false
  private depth = 0
  private readonly waiting: Clip[] = []

  /** The tick in which something that is shown now is first seen. */
  get seen(): number {
    return this.ticking ? this.now : this.now + 1
  }

  tick(thing: { advance(): void }): void {
    this.now++
    this.ticking = true
    try {
      thing.advance()
      if (this.handed.length) this.handed = this.handed.filter((blend) => blend.advance(this.now))
    } finally {
      this.ticking = false
    }
  }

  /** What a clip that was just shown does first, it does after the running script. */
  later(clip: Clip): void {
    this.waiting.push(clip)
  }

  /** Does something as one step: clips that it shows begin when all of it is done. */
  act(script: Script, clip?: Clip): void {
    this.begin()
    try {
      script(clip!, this.world)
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
    try {
      while (this.depth === 1 && this.waiting.length) this.waiting.shift()!.begin()
    } finally {
      this.depth--
    }
  }
}
