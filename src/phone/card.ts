// Where a phone shows an advertisement, a browser shows a card with Pomsy for a few seconds.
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
  }
}

/** Gives back the button that closes it. */
function open(closed: () => void): HTMLElement {
  const card = element(
    'div',
    `position:absolute; z-index:10000; inset:0; display:grid; place-content:center;
    background:radial-gradient(#fffdf2, #ffe2a8); --size:min(80vh, 80vw)`,
  )
  const picture = element('div', 'width:var(--size); aspect-ratio:16/15; background:url(preloader_pomsy.png) center/100%')
  // On the ribbon of the picture.
  const words = element(
    'div',
    'padding-top:calc(var(--size) * 0.75); text-align:center; color:#7a2e3a; font-size:calc(var(--size) * 0.055)',
    'Back in a moment!',
  )
  const close = element(
    'button',
    `position:absolute; top:3vmin; right:3vmin; width:52px; height:52px; border:0; border-radius:50%;
    background:#7a2e3a; color:white; font:30px/1 sans-serif`,
    '×',
    () => {
      card.remove()
      closed()
    },
  )
  close.setAttribute('aria-label', 'Close')
  picture.append(words)
  card.append(picture, close)
  document.body.append(card)
  const sway = [{ transform: 'rotate(-2deg)' }, { transform: 'rotate(2deg)' }]
  picture.animate(sway, { duration: 900, direction: 'alternate', easing: 'ease-in-out', iterations: Infinity })
  return close
}
