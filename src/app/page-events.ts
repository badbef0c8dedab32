// What the page and the phone tell of themselves.
import type { Ads } from '../ads/ads.ts'
import type { Phone } from '../phone/phone.ts'
import type { PauseControl } from './pause-control.ts'
import type { WebPlayer } from './web-audio.ts'

export function watch(phone: Phone, pauseControl: PauseControl, player: WebPlayer | undefined, ads: Ads): void {
  const handleVisibilityChange = () => {
    if (document.hidden) {
      pauseControl.pageHidden()
      player?.rest()
    } else {
      pauseControl.pageShown()
      player?.wake()
    }
  }
  document.addEventListener('visibilitychange', handleVisibilityChange)
  if (document.hidden) handleVisibilityChange()
  phone.ready(() => {
    // Whoever looks at a phone's own log sees when the app came and went.
    phone.on('pause', () => {
      console.log('Pause::::::::::::::::')
      pauseControl.onPause()
    })
    phone.on('resume', () => {
      console.log('Resume::::::::::::::::')
      pauseControl.onResume()
    })
    phone.on('offline', () => ads.onOffline())
    phone.on('online', () => ads.onOnline())
    ads.initAd()
  })
  // Of these, Safari promises a page its sound only for the last.
  for (const touch of ['pointerdown', 'pointerup', 'touchend']) addEventListener(touch, () => player?.touch(), true)
  document.getElementById('container')!.addEventListener('pointerdown', () => phone.advertisements?.touched())

  // No menus, no pulled pictures, no scrolling and no zooming: a long press is a press.
  const refuse = (event: Event) => {
    event.preventDefault()
    event.stopImmediatePropagation()
  }
  for (const habit of ['contextmenu', 'dragstart', 'touchmove', 'wheel']) {
    document.addEventListener(habit, refuse, { capture: true, passive: false })
  }
  // No click comes of a finger while a hand rests beside it: the page's own buttons answer every finger.
  const press = (event: TouchEvent) => {
    const button = event.target instanceof Element && event.target.closest('button')
    if (!button) return
    event.preventDefault()
    const [{ clientX, clientY }] = event.changedTouches
    if (button.contains(document.elementFromPoint(clientX, clientY))) button.click()
  }
  document.addEventListener('touchend', press, { passive: false })
  // A finger that taps and stays would bring up an iPad's magnifying glass.
  const stage = document.getElementById('animation_container')!
  stage.addEventListener('touchstart', (event) => event.preventDefault(), { passive: false })
}
