// Pauses the game when its player leaves: the app goes to the background, or the page is hidden. While the phone is upright the
// game goes on, silently.
import type { Loudness } from '../game/loudness.ts'
import type { Page, Playable } from '../game/page.ts'

type Told = Pick<Playable, 'callPause' | 'callUnpause'>

export class PauseControl {
  /** Undefined until everything has loaded. */
  game?: Told

  constructor(
    private readonly loudness: Loudness,
    private readonly page: Pick<Page, 'showBlackPatch'>,
    private readonly click: () => void,
  ) {}

  onPause(): void {
    this.loudness.appPaused()
    this.pause()
  }
  onResume(): void {
    this.loudness.appResumed()
  }
  pageHidden(): void {
    this.loudness.pageHidden()
    this.pause()
  }
  pageShown(): void {
    this.loudness.pageShown()
  }
  private pause(): void {
    if (this.loudness.mayPause) this.game?.callPause()
  }

  /** A touch on the pause picture resumes the game. A second finger may lift a little later. */
  onTap(): void {
    if (!this.loudness.Paused) return
    this.click()
    this.page.showBlackPatch(false)
    this.game?.callUnpause()
  }

  /** After each resize of the window. */
  turned(upright: boolean): void {
    const { loudness } = this
    const wasLocked = loudness.lockGame
    if (upright) loudness.turnedUpright()
    else loudness.turnedWide()
    if (upright) this.page.showBlackPatch(false)
    else if (wasLocked && loudness.Paused) this.page.showBlackPatch(true)
  }
}
