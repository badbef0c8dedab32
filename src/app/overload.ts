// Notices when a device paints too slowly, and when it could paint finer again.

/** About two seconds of slow painting. A single hitch counts for no more than `most`. */
const [enough, most] = [40, 3]
/** Ten seconds in ticks. */
const calmEnough = 300

export class Overload {
  private sum = 0
  /** Ticks since the last painting that was late. */
  private calm = 0
  /** So many of them bring the finer picture back: twice as many each time that it was too fine after all. */
  private wait = calmEnough
  private triedFiner = false

  /** Call it before each painting, with the number of ticks that were due: tells when another resolution would help. */
  feels(ticks: number): 'too fine' | 'too coarse' | undefined {
    // About 22 paintings a second are still enough.
    this.sum = Math.max(0, this.sum + (ticks > 1 ? Math.min(ticks, most) : -1))
    this.calm = this.sum ? 0 : this.calm + ticks
    if (this.sum >= enough) {
      if (this.triedFiner) this.wait *= 2
      this.sum = 0
      this.triedFiner = false
      return 'too fine'
    }
    if (this.calm < this.wait) return undefined
    this.calm = 0
    this.triedFiner = true
    return 'too coarse'
  }
  /** Another screen may be easier to paint: tells whether to try it finer at once. Not if that has failed before. */
  newScreen(): boolean {
    this.sum = 0
    if (this.wait > calmEnough) return false
    this.calm = 0
    this.triedFiner = true
    return true
  }
}
