// The page around the stage: the pause picture and the mouse pointer.
import type { Page } from '../game/page.ts'

export class WebPage implements Page {
  private hidden = false
  private onButton = false

  /** The clips of the levels aren't read yet. */
  loading = true
  /** The pause picture hides the whole stage. */
  covered = false

  showBlackPatch(shown: boolean): void {
    this.covered = shown
    console.log(shown ? 'paused' : 'unpaused')
    document.getElementById('blackpatch')!.classList.toggle('shown', shown)
  }
  hideMouse(): void {
    this.hidden = true
    this.draw()
  }
  showMouse(): void {
    this.hidden = false
    this.draw()
  }
  /** Over a button the pointer becomes a hand, unless the game shows its own. */
  point(onButton: boolean): void {
    if (onButton === this.onButton) return
    this.onButton = onButton
    this.draw()
  }
  private draw(): void {
    document.documentElement.style.cursor = this.hidden ? 'none' : this.onButton ? 'pointer' : 'default'
  }
}
