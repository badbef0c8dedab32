// The buttons of a screen. A button yields under the finger, and then does its work.
import type { Clip } from '../stage/clip.ts'
import type { Stage } from '../stage/stage.ts'
import { ease } from '../stage/tween.ts'
import type { Pointer } from './page.ts'
import { reaches } from './reach.ts'

const half = 100

export class Menu {
  private down?: string
  private busy = false

  constructor(
    private readonly stage: Stage,
    readonly screen: Clip,
    /** What each button does, from the top down; `aside` is everything else. */
    private readonly does: Record<string, () => void>,
  ) {}

  press(pointer: Pointer): void {
    this.down = this.at(pointer)
  }
  /** It counts where the finger goes down and up on the same button. */
  release(pointer: Pointer): void {
    const { down } = this
    this.down = undefined
    if (down && down === this.at(pointer)) this.does[down]?.()
  }
  private at({ x, y }: Pointer): string {
    const names = Object.keys(this.does)
    return names.find((name) => reaches(this.stage.touch, this.screen.find(name), x, y)) ?? 'aside'
  }

  /** One button at a time: until its work is done, no other counts. Tells whether it was accepted. */
  push(name: string, then = () => {}): boolean {
    const button = this.screen.find(name)
    if (this.busy || !button) return false
    this.busy = true
    const { tweens } = this.stage
    tweens.to(button, 'scale', 0.9, half, ease.steady, () =>
      tweens.to(button, 'scale', 1, half, ease.backOut, () => {
        this.busy = false
        then()
      }),
    )
    return true
  }
}
