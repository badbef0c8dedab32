// The big hand stands in for the mouse pointer in a level. Fingers need none.
import type { Clip } from '../engine/clip.ts'
import type { Page, Pointer } from './page.ts'

export class BigHand {
  /** Whether it may show itself. */
  showHand = true

  constructor(
    private readonly page: Page,
    private readonly clip?: Clip,
  ) {}

  attachHand({ kind, x, y }: Pointer): void {
    if (kind !== 'mouse' || !this.showHand || !this.clip) return
    this.clip.x = x
    this.clip.y = y
    this.clip.visible = true
    this.page.hideMouse()
  }
  hide(): void {
    if (this.clip) this.clip.visible = false
  }
  /** The mouse has its own pointer back. */
  leave(): void {
    this.showHand = false
    this.hide()
    this.page.showMouse()
  }
}
