// From the opened page to the welcome screen.
import turns from '../../made/sounds.json'
import { Loudness } from '../controller/loudness.ts'
import type { Page } from '../controller/page.ts'
import { pictureNames } from '../library/pictures.ts'
import type { Phone } from '../phone/phone.ts'
import { Sounds } from '../stage/sounds.ts'
import { type Handle, type Sound, sounds as soundNames } from '../story.ts'
import { detectDevice, isMobile } from './device.ts'
import { file, type Load, loadAll } from './load.ts'
import { loadPicture } from './pictures.ts'
import { WebPlayer } from './player.ts'
import { Presence } from './presence.ts'
import { Screen } from './screen.ts'

/** Links lay pictures of their own over these two. */
const leftOut = ['fb', 'utube']

const $ = (id: string) => document.getElementById(id)!

export async function boot(phone: Phone): Promise<void> {
  const player = new WebPlayer(new AudioContext(), turns)
  const sounds = new Sounds<Sound, Handle>(player)
  const loudness = new Loudness(player)
  const page: Page = {
    showBlackPatch: (shown) => void $('blackpatch').classList.toggle('shown', shown),
    showMouse: () => void (document.documentElement.style.cursor = 'default'),
    hideMouse: () => void (document.documentElement.style.cursor = 'none'),
  }
  const presence = new Presence(loudness, page, () => sounds.play('ClickSound'))

  // No menus, no pulled pictures, no scrolling: a long press is a press.
  const refuse = (event: Event) => {
    event.preventDefault()
    event.stopImmediatePropagation()
  }
  for (const habit of ['contextmenu', 'dragstart', 'touchmove']) {
    document.addEventListener(habit, refuse, { capture: true, passive: false })
  }
  const hears = () => player.touch()
  for (const touch of ['pointerdown', 'pointerup']) addEventListener(touch, hears, true)
  const seen = () => {
    if (document.hidden) {
      presence.pageHidden()
      player.rest()
    } else {
      loudness.pageShown()
      player.wake()
    }
  }
  document.addEventListener('visibilitychange', seen)
  if (document.hidden) seen()
  phone.ready(() => {
    phone.on('pause', () => presence.appPaused())
    phone.on('resume', () => loudness.appResumed())
  })

  let library: typeof import('./play.ts') | undefined
  const loads: Load[] = [
    async () => (library = await import('./play.ts')),
    ...soundNames.map(
      (name): Load =>
        async (come) =>
          player.add(name, await file(`sounds/${name}.mp3`, 'arraybuffer', come)),
    ),
    ...pictureNames.filter((id) => !leftOut.includes(id)).map(loadPicture),
  ]
  await loadAll(loads, (percent) => ($('progress_count').textContent = `${percent}%`))
  if (!library) return apologise()

  const canvas = $('canvas') as HTMLCanvasElement
  const screen = new Screen(canvas, (upright) => {
    presence.turned(upright)
    game.paint()
  })
  const game = library.play(canvas, screen, page)
  presence.game = game
  loudness.gameStarted = true
  $('blackpatch').onclick = () => presence.tapped()
  screen.makeResponsive(isMobile(navigator.userAgent) ? 'stretch' : 'fit')
  phone.on('fullscreen', () => {
    const system = detectDevice(navigator.userAgent, 'MSStream' in window)
    if (system !== 'IOS') screen.makeResponsive(phone.fullscreen ? 'stretch' : 'fit')
  })

  // The stage has taken its size when the first screen comes, and that is painted when the preloader goes.
  setTimeout(() => {
    game.createWelcome()
    canvas.hidden = false
    setTimeout(() => {
      $('preloader_pomsy').hidden = true
      sounds.loop('welcomeMSC', 'WelcomeSound').volume = 0.5
      player.openAll()
    }, 200)
  }, 100)
}

/** Without the library there is no game; another try may find it. */
function apologise(): void {
  $('progress_count').textContent = "Pomsy can't come yet. Tap to try again!"
  $('preloader_pomsy').onclick = () => location.reload()
}
