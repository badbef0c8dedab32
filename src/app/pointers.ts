// Fingers, pens and the mouse, as points of the stage.
import type { Buttons } from '../engine/buttons.ts'
import type { Playable, Pointer } from '../game/page.ts'
import { properties } from '../library/manifest.ts'

export function listen(box: HTMLElement, game: Playable, buttons: Buttons): void {
  const at = ({ clientX, clientY, pointerId, pointerType }: PointerEvent): Pointer => {
    const { left, top, width, height } = box.getBoundingClientRect()
    return {
      x: ((clientX - left) / width) * properties.width,
      y: ((clientY - top) / height) * properties.height,
      id: pointerId,
      kind: pointerType === 'touch' || pointerType === 'pen' ? pointerType : 'mouse',
    }
  }
  /** Only what can hover lights up buttons. */
  const hovers = ({ kind }: Pointer) => kind !== 'touch'

  box.addEventListener('pointerdown', (event) => {
    const pointer = at(event)
    // What begins on the stage stays with it, wherever the pointer goes.
    box.setPointerCapture(event.pointerId)
    if (hovers(pointer)) buttons.press(pointer.x, pointer.y)
    game.press(pointer)
  })
  box.addEventListener('pointermove', (event) => {
    const pointer = at(event)
    if (hovers(pointer)) buttons.move(pointer.x, pointer.y)
    game.move(pointer)
  })
  box.addEventListener('pointerup', (event) => {
    const pointer = at(event)
    if (hovers(pointer)) buttons.release()
    game.release(pointer)
  })
  box.addEventListener('pointercancel', (event) => game.cancel(at(event)))
  box.addEventListener('pointerleave', () => buttons.leave())
}
