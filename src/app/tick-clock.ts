// Decides how many ticks are due before each painting: 30 a second, whatever the rate of the screen.
import { properties } from '../library/manifest.ts'

const tick = 1000 / properties.fps

/** After a short break at most so many ticks are caught up; after a long one the rest is dropped. */
const most = 6
/** A painting that comes a little too early already gets its tick. */
const early = 4
/**
 * Each tick moves by this part of its distance towards its painting. Otherwise it may lie just between two of them, and waver from
 * one to the other: then everything that moves trembles.
 */
const drawn = 0.05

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
    if (ticks === 1) this.next += drawn * (now + tick - this.next)
    return ticks
  }
}
