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
    `position:absolute; z-index:10000; inset:0; display:grid; place-content:center; justify-items:center; gap:2vh;
    background:radial-gradient(#fffdf2, #ffe2a8); color:#6a3d1c; text-align:center;
    font:min(6vh, 6vw) 'Chalkboard SE', 'Comic Sans MS', 'Comic Neue', cursive`,
  )
  const picture = Object.assign(element('img', 'height:60vh; max-width:80vw; object-fit:contain'), {
    src: 'preloader_pomsy.png',
    alt: '',
    draggable: false,
  })
  const close = element(
    'button',
    `position:absolute; top:3vmin; right:3vmin; width:52px; height:52px; border:0; border-radius:50%;
    background:#6a3d1c; color:white; font:30px/1 sans-serif`,
    '×',
    () => {
      card.remove()
      closed()
    },
  )
  close.setAttribute('aria-label', 'Close')
  card.append(picture, element('div', '', 'The story goes on in a moment!'), close)
  document.body.append(card)
  picture.animate([{ transform: 'rotate(-2deg)' }, { transform: 'rotate(2deg)' }], {
    duration: 900,
    direction: 'alternate',
    easing: 'ease-in-out',
    iterations: Infinity,
  })
  return close
}
