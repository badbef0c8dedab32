// From the opened page to the welcome screen.
import turns from '../../made/sounds.json'
import { Ads } from '../ads/ads.ts'
import { startPromotion } from '../ads/promotion.ts'
import { settings } from '../ads/settings.ts'
import { Silence, Sounds } from '../engine/sounds.ts'
import { Loudness } from '../game/loudness.ts'
import type { Phone } from '../phone/phone.ts'
import type { Handle, Sound } from '../story.ts'
import { CanvasSize } from './canvas-size.ts'
import { agentOf, getMobileOperatingSystem, isMobile } from './device.ts'
import { play } from './game-loop.ts'
import { WebPage } from './page.ts'
import { watch } from './page-events.ts'
import { PauseControl } from './pause-control.ts'
import { preload } from './preload.ts'
import { WebPlayer } from './web-audio.ts'

const $ = (id: string) => document.getElementById(id)!

declare global {
  // The page has these two from the beginning.
  /** Shows how far the loading has come; nothing, once all is there. */
  function progress(text?: string): void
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
  const webPage = new WebPage()
  const pauseControl = new PauseControl(loudness, webPage, () => sounds.play('ClickSound'))
  const ads = new Ads(phone, loudness, settings.adunitid)
  watch(phone, pauseControl, player, ads)

  try {
    await preload(player, (percent) => progress(`${Math.floor(percent)}%`))
  } catch {
    return tryAgain()
  }
  progress()

  const canvas = $('canvas') as HTMLCanvasElement
  const canvasSize = new CanvasSize(canvas, (upright) => {
    pauseControl.turned(upright)
    repaint()
  })
  const { game, repaint } = play(canvas, canvasSize, { sounds, loudness, page: webPage, random: Math.random })
  pauseControl.game = ads.game = game
  game.ads = ads
  game.links.promotion = promotion
  loudness.gameStarted = true
  // No click comes of a finger while a hand rests beside it.
  $('blackpatch').onpointerup = () => pauseControl.onTap()

  const agent = agentOf(navigator)
  canvasSize.makeResponsive(isMobile(agent) ? 'stretch' : 'fit')
  phone.on('fullscreen', () => {
    const detectDevice = getMobileOperatingSystem(agent, 'MSStream' in window)
    if (detectDevice === 'IOS') return
    canvasSize.makeResponsive(phone.fullscreen ? 'stretch' : 'fit')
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
