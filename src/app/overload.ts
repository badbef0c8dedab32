// Feels whether painting takes this machine too long.

/** More than a hitch: some seconds of it. */
const enough = 40

export class Overload {
  private sum = 0

  /** Before each painting, with the ticks that had become due: tells when fewer dots would do the game good. */
  feels(ticks: number): boolean {
    // Some 22 paintings a second are as many as it takes.
    this.sum = Math.max(0, this.sum + (ticks > 1 ? ticks : -1))
    if (this.sum < enough) return false
    this.sum = 0
    return true
  }
}
