// Where a phone shows an advertisement, a browser shows a card with Pomsy for a few seconds.
import { row } from '../layout/lettering.ts'
import { element } from './element.ts'
import type { AdvertisementEvent, AdvertisementKind, Advertisements, Hears } from './phone.ts'

const lasts = 6000
const fetching = 800

export function friendlyCard(): Advertisements {
  const ready = new Set<AdvertisementKind>()
  let hears: Hears = () => {}
  const soon = (event: AdvertisementEvent, kind: AdvertisementKind, after = 0) => setTimeout(() => hears(event, kind), after)

  return {
    listen: (to) => void (hears = to),
    prepare(kind) {
      if (navigator.onLine) ready.add(kind)
      soon(navigator.onLine ? 'loaded' : 'failed', kind, fetching)
    },
    isReady: async (kind) => ready.has(kind),
    show(kind) {
      ready.delete(kind)
      soon('will present', kind)
      const card = open(() => {
        clearTimeout(timer)
        soon('dismiss', kind)
      })
      const timer = setTimeout(() => card.click(), lasts)
      soon('present', kind)
    },
    // The whole window is the game's.
    createBanner() {},
  }
}

/** Gives back the button that closes it. */
function open(closed: () => void): HTMLElement {
  const card = element(
    'div',
    `position:absolute; z-index:10000; inset:0; display:grid; place-content:center; overflow:hidden;
    background:radial-gradient(#fffdf2, #fffdf200 70%), repeating-conic-gradient(#ffe7ad 0 12deg, #fff0c8 0 24deg)`,
  )
  const picture = element('div', 'width:min(104vh, 90vw); aspect-ratio:16/15; background:url(preloader_pomsy.png) center/100%')
  picture.innerHTML = ribbon('Back in a moment!')
  const close = element(
    'button',
    `position:absolute; top:3vmin; right:3vmin; width:60px; height:60px; border:0; border-radius:50%;
    background:url(images/BT_016.png) center/contain no-repeat`,
    '',
    () => {
      card.remove()
      closed()
    },
  )
  close.setAttribute('aria-label', 'Close')
  card.append(picture, close)
  document.body.append(card)
  card.animate({ opacity: [0, 1] }, 200)
  const sway = [{ transform: 'rotate(-2deg)' }, { transform: 'rotate(2deg)' }]
  picture.animate(sway, { duration: 900, direction: 'alternate', easing: 'ease-in-out', iterations: Infinity })
  return close
}

/** Words for the ribbon of the picture, which is 480 wide here. */
function ribbon(words: string): string {
  const { width, outline } = row(words)
  return `<svg viewBox="0 0 480 450" fill="none" stroke="#7a2e3a" stroke-width="15"
      stroke-linecap="round" stroke-linejoin="round">
    <path transform="translate(240 391) scale(.21) translate(${-width / 2})" d="${outline}" /></svg>`
}
