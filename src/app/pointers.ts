// Fingers, pens and the mouse, as points of the stage.
import type { Buttons } from '../engine/buttons.ts'
import type { Pointer } from '../game/page.ts'
import { properties } from '../library/manifest.ts'

type Touched = { press(pointer: Pointer): void; move(pointer: Pointer): void; release(pointer: Pointer): void }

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

export function listen(box: HTMLElement, game: Touched, buttons: Buttons): void {
  const lead = new Lead()
  const at = ({ clientX, clientY, pointerId, pointerType }: PointerEvent): Pointer => {
    const { left, top, width, height } = box.getBoundingClientRect()
    return {
      x: ((clientX - left) / width) * properties.width,
      y: ((clientY - top) / height) * properties.height,
      id: pointerId,
      kind: pointerType === 'touch' || pointerType === 'pen' ? pointerType : 'mouse',
    }
  }
  box.addEventListener('pointerdown', (event) => {
    const pointer = at(event)
    // What begins on the stage stays with it, wherever the pointer goes.
    box.setPointerCapture(event.pointerId)
    lead.press(pointer)
    buttons.press(pointer.x, pointer.y)
    game.press(pointer)
  })
  box.addEventListener('pointermove', (event) => {
    const pointer = at(event)
    if (!lead.has(pointer)) return
    buttons.move(pointer.x, pointer.y)
    game.move(pointer)
  })
  box.addEventListener('pointerup', (event) => {
    const pointer = at(event)
    if (!lead.end(pointer)) return
    buttons.release()
    game.release(pointer)
  })
  box.addEventListener('pointercancel', (event) => {
    if (lead.end(at(event))) buttons.leave()
  })
  box.addEventListener('pointerleave', () => buttons.leave())
}
