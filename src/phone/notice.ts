// A line with one button at the upper edge: the game has its own buttons at the lower one.
import { element } from './element.ts'
import type { Phone } from './phone.ts'

const milliseconds = { short: 2000, long: 3500, 'until tapped': 2 ** 31 - 1 }
let close = () => {}

export const showNotice: Phone['notice'] = (text, button, lasts, tapped) => {
  close()
  const bar = element(
    'div',
    `position:absolute; z-index:10000; inset:max(10px, 2vh) 0 auto; margin:auto; width:fit-content; max-width:90%;
    display:flex; gap:24px; align-items:center; padding:10px 12px 10px 22px; border-radius:28px; box-sizing:border-box;
    background:#3b2a55; color:#fff6e3; box-shadow:0 4px 14px #0006; font:17px/1.3 sans-serif`,
    text,
  )
  const timer = setTimeout(() => close(), milliseconds[lasts])
  close = () => {
    clearTimeout(timer)
    bar.remove()
    close = () => {}
  }
  const answer = element(
    'button',
    'border:0; border-radius:20px; padding:9px 18px; background:#ffc94d; color:#3b2a55; font:bold 17px sans-serif',
    button,
    () => {
      close()
      tapped?.()
    },
  )
  bar.append(answer)
  document.body.append(bar)
  bar.animate({ transform: ['translateY(-150%)', 'none'] }, { duration: 250, easing: 'ease-out' })
}
