// Decides how many ticks are due before each painting: 30 a second, whatever the rate of the screen.
import { properties } from '../library/manifest.ts'

const tick = 1000 / properties.fps

/** After a short break at most so many ticks are caught up; after a long one the rest is dropped. */
const most = 6
/** A painting that comes a little too early already gets its tick. */
const early = 4

export class TickClock {
  private next?: number

  /** The number of ticks that are due at this time, in milliseconds. */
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
