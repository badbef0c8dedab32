// The beat of the game: 30 ticks a second, whatever the rhythm in which the screen is painted.
import { properties } from '../library/manifest.ts'

const tick = 1000 / properties.fps

/** After a hitch so many are made up for; what is left of a longer one is let go. */
const most = 6
/** A painting that comes a little early doesn't wait for the next one. */
const early = 4

export class TickClock {
  private next?: number

  /** How many ticks are due at this time, in milliseconds. */
  due(now: number): number {
    this.next ??= now
    let ticks = 0
    while (ticks < most && now >= this.next - early) {
      this.next += tick
      ticks++
    }
    if (now >= this.next) this.next = now + tick
    return ticks
  }
}
