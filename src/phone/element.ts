/** Creates an element with a style. */
export function element(tag: string, style: string, text = '', tapped?: () => void): HTMLElement {
  const made = Object.assign(document.createElement(tag), { textContent: text, onclick: tapped ?? null })
  made.style.cssText = style
  return made
}
