// Notices when a device paints too slowly.

/** About two seconds of slow painting. */
const enough = 40

export class Overload {
  private sum = 0

  /** Call it before each painting, with the number of ticks that were due. Returns true when a lower resolution would help. */
  feels(ticks: number): boolean {
    // About 22 paintings a second are still enough.
    this.sum = Math.max(0, this.sum + (ticks > 1 ? ticks : -1))
    if (this.sum < enough) return false
    this.sum = 0
    return true
  }
}
