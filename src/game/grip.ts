// Which finger has hold of what is carried.
import type { Pointer } from './page.ts'

/** A finger that lifts nearer than this to where it pressed has tapped, and not drawn anything. */
const near = 30

/** The finger that took it keeps it until it lifts: a hand that rests on the glass, or comes to it, disturbs nothing. */
export class Grip {
  private pressed?: Pointer

  take(pointer: Pointer): void {
    this.pressed = pointer
  }
  /** Takes hold of it again if nobody else does. */
  press(pointer: Pointer): void {
    this.pressed ??= pointer
  }
  /** Whether it follows this one. A mouse needs no button for it while no finger has hold of it. */
  has({ id, kind }: Pointer): boolean {
    return this.pressed ? id === this.pressed.id : kind === 'mouse'
  }
  /** Whether the finger that lifts has drawn it here. */
  lift({ id, x, y }: Pointer): boolean {
    const { pressed } = this
    if (id !== pressed?.id) return false
    this.pressed = undefined
    return Math.hypot(x - pressed.x, y - pressed.y) >= near
  }
}
