// From the opened page to the welcome screen.
import turns from '../../made/sounds.json'
import { Ads } from '../ads/ads.ts'
import { startPromotion } from '../ads/promotion.ts'
import { settings } from '../ads/settings.ts'
import { Loudness } from '../controller/loudness.ts'
import type { Phone } from '../phone/phone.ts'
import { Silence, Sounds } from '../stage/sounds.ts'
import type { Handle, Sound } from '../story.ts'
import { getMobileOperatingSystem, isMobile } from './device.ts'
import { Host } from './host.ts'
import { WebPlayer } from './player.ts'
import { preload } from './preload.ts'
import { Presence } from './presence.ts'
import { Screen } from './screen.ts'
import { watch } from './watch.ts'

const $ = (id: string) => document.getElementById(id)!
const say = (text: string) => void ($('progress_count').textContent = text)

declare global {
  /** The page has it from the beginning. */
  function tryAgain(): void
}

/** Some tablets are so strictly guarded that a page may make no sound. The game goes on without. */
function webPlayer(): WebPlayer | undefined {
  try {
    return new WebPlayer(new AudioContext(), turns)
  } catch {
    return undefined
  }
}

export async function init(phone: Phone): Promise<void> {
  const promotion = startPromotion()
  const player = webPlayer()
  const sounds = new Sounds<Sound, Handle>(player ?? new Silence())
  const loudness = new Loudness(sounds.player)
  const host = new Host()
  const presence = new Presence(loudness, host, () => sounds.play('ClickSound'))
  const ads = new Ads(phone, loudness, settings.adunitid)
  watch(phone, presence, player, ads)

  const library = await preload(player, (percent) => say(`${percent}%`))
  if (!library) return tryAgain()

  const canvas = $('canvas') as HTMLCanvasElement
  const screen = new Screen(canvas, (upright) => {
    presence.turned(upright)
    repaint()
  })
  const { game, repaint } = library.play(canvas, screen, { sounds, loudness, page: host, random: Math.random })
  presence.game = ads.game = game
  game.offers = ads
  game.links.promotion = promotion
  loudness.gameStarted = true
  // No click comes of a finger while a hand rests beside it.
  $('blackpatch').onpointerup = () => presence.onTap()

  screen.makeResponsive(isMobile(navigator.userAgent) ? 'stretch' : 'fit')
  phone.on('fullscreen', () => {
    const detectDevice = getMobileOperatingSystem(navigator.userAgent, 'MSStream' in window)
    if (detectDevice === 'IOS') return
    screen.makeResponsive(phone.fullscreen ? 'stretch' : 'fit')
    game.toogleFullScreenBtn()
  })

  // The stage has taken its size when the first screen comes, and that is painted when the preloader goes.
  setTimeout(() => {
    game.createWelcome()
    canvas.hidden = false
    $('preloader_pomsy').animate({ opacity: [1, 0] }, { duration: 200, fill: 'forwards' })
    setTimeout(() => {
      $('preloader_pomsy').hidden = true
      sounds.loop('welcomeMSC', 'WelcomeSound').volume = 0.5
      player?.openAll()
    }, 200)
  }, 100)
}
