/** Creates an element with a style. */
export function element(tag: string, style: string, text = '', tapped?: () => void): HTMLElement {
  const made = Object.assign(document.createElement(tag), { textContent: text, onclick: tapped ?? null })
  made.style.cssText = style
  return made
}

/** Lets an element go softly. From now on touches go through it. */
export function leave(element: HTMLElement, towards: Keyframe): void {
  element.style.pointerEvents = 'none'
  element.animate([{}, towards], { duration: 200, easing: 'ease-in', fill: 'forwards' }).onfinish = () => element.remove()
}
