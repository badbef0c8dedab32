// Which finger plays in a level.
import type { Pointer } from './page.ts'

/** Only the finger that pressed last counts: a resting hand disturbs nothing. A mouse counts while no finger does. */
export class Lead {
  private id?: number

  press({ id }: Pointer): void {
    this.id = id
  }
  has({ id, kind }: Pointer): boolean {
    return id === this.id || (kind === 'mouse' && this.id === undefined)
  }
  /** Whether the press that ends led. */
  end({ id }: Pointer): boolean {
    const led = id === this.id
    if (led) this.id = undefined
    return led
  }
}
