// Which finger holds what is carried.
import type { Pointer } from './page.ts'

/** A finger that lifts closer than this to where it was pressed has tapped, not dragged. */
const near = 20

/** The finger that took the thing keeps it until it lifts. Other fingers on the screen change nothing. */
export class Grip {
  private pressed?: Pointer

  take(pointer: Pointer): void {
    this.pressed = pointer
  }
  /** Takes it again if no other finger has it. */
  press(pointer: Pointer): void {
    this.pressed ??= pointer
  }
  /** Whether the thing follows this pointer. A mouse moves it without a pressed button, too, while no finger has it. */
  has({ id, kind }: Pointer): boolean {
    return this.pressed ? id === this.pressed.id : kind === 'mouse'
  }
  /** Whether the finger that lifts has dragged it. */
  lift({ id, x, y }: Pointer): boolean {
    const { pressed } = this
    if (id !== pressed?.id) return false
    this.pressed = undefined
    return Math.hypot(x - pressed.x, y - pressed.y) >= near
  }
}
