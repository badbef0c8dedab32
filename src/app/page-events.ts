// Listens to the page and the phone: app in the background, network, touches.
import type { Ads } from '../ads/ads.ts'
import type { Phone } from '../phone/phone.ts'
import { watchButtons } from './page-buttons.ts'
import type { PauseControl } from './pause-control.ts'
import { stayAwake } from './stay-awake.ts'
import type { WebPlayer } from './web-audio.ts'

export function watch(phone: Phone, pauseControl: PauseControl, player: WebPlayer | undefined, ads: Ads): void {
  const handleVisibilityChange = () => {
    if (document.hidden) {
      pauseControl.pageHidden()
      player?.rest()
    } else {
      pauseControl.pageShown()
      // After a break, the sound of some iPhones only seems to play, unless it rests once more while the page is shown.
      setTimeout(() => {
        if (document.hidden) return
        player?.rest()
        player?.wake()
      }, 100)
    }
  }
  document.addEventListener('visibilitychange', handleVisibilityChange)
  if (document.hidden) handleVisibilityChange()
  phone.ready(() => {
    // For the log of the phone.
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
  // Safari only lets a page play sounds after the last of these events.
  for (const touch of ['pointerdown', 'pointerup', 'touchend']) addEventListener(touch, () => player?.touch(), true)
  // Safari only keeps the screen on for a finger that has lifted.
  for (const touch of ['pointerdown', 'touchend']) addEventListener(touch, stayAwake, true)
  // Before the game hears it: an advertisement that this touch ends changes what can be tapped.
  document.getElementById('container')!.addEventListener('pointerdown', () => phone.advertisements?.touched(), true)

  watchButtons()
  // No context menus, dragged pictures, scrolling or zooming: a long press is just a press.
  const refuse = (event: Event) => {
    event.preventDefault()
    event.stopImmediatePropagation()
  }
  for (const habit of ['contextmenu', 'dragstart', 'touchmove', 'wheel']) {
    document.addEventListener(habit, refuse, { capture: true, passive: false })
  }
  // A swipe from the edge of the screen, or the thumb's button of a mouse, leads back to the page before the game. After each
  // touch, the first one stays in the game. Safari passes over it, unless the finger had lifted before.
  for (const touch of ['mousedown', 'touchend'])
    addEventListener(touch, () => history.state || history.pushState('game', ''), true)
  // A long touch would open the magnifying glass of an iPad.
  const stage = document.getElementById('animation_container')!
  stage.addEventListener('touchstart', (event) => event.preventDefault(), { passive: false })
}
