// The buttons of a screen. A button yields under the finger, and then does its work.
import type { Clip } from '../engine/clip.ts'
import type { Stage } from '../engine/stage.ts'
import { ease } from '../engine/tween.ts'
import type { Pointer } from './page.ts'
import { reaches } from './reach.ts'

const half = 100

export class Menu {
  private down?: string
  /** The way out is chosen: nothing else counts any more. */
  private leaving = false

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
    if (down && !this.leaving && down === this.at(pointer)) this.does[down]?.()
  }
  private at({ x, y }: Pointer): string {
    const names = Object.keys(this.does)
    return names.find((name) => reaches(this.stage.touch, this.screen.find(name), x, y)) ?? 'aside'
  }

  push(name: string, then?: () => void): void {
    const button = this.screen.find(name)
    if (!button) return
    const { tweens } = this.stage
    tweens.to(button, 'scale', 0.9, half, ease.steady, () => tweens.to(button, 'scale', 1, half, ease.backOut))
    if (then) tweens.after(2 * half, button, then)
  }
  /** Pushes a button that leads elsewhere. */
  leave(name: string, then: () => void): void {
    this.leaving = true
    this.push(name, then)
  }
}
