// The page's own buttons behave like those of the game: they yield under a finger, and act when it lifts over them.
const buttonOf = ({ target }: Event) => (target instanceof Element ? target.closest('button, #blackpatch') : null)
const isOver = (button: Element, { clientX, clientY }: { clientX: number; clientY: number }) =>
  button.contains(document.elementFromPoint(clientX, clientY))

export function watchButtons(): void {
  const show = (event: PointerEvent) => {
    const button = buttonOf(event)
    button?.classList.toggle('pressed', event.buttons > 0 && isOver(button, event))
  }
  const changes = ['pointerdown', 'pointermove', 'pointerout', 'pointerup', 'pointercancel'] as const
  for (const type of changes) document.addEventListener(type, show)
  // A browser sends no click while another finger rests on the screen.
  const lift = (event: TouchEvent) => {
    const button = buttonOf(event)
    if (!button) return
    event.preventDefault()
    if (isOver(button, event.changedTouches[0])) (button as HTMLElement).click()
  }
  document.addEventListener('touchend', lift, { passive: false })
}
