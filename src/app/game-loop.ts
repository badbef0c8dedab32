// The stage with the game on it: everything that has to wait for the library.
import { Buttons } from '../engine/buttons.ts'
import { Painter } from '../engine/painter.ts'
import { Stage } from '../engine/stage.ts'
import { Game, type Kit } from '../game/game.ts'
import { library } from '../library/index.ts'
import type { CanvasSize } from './canvas-size.ts'
import { Overload } from './overload.ts'
import type { WebPage } from './page.ts'
import { PicturePreparation } from './picture-preparation.ts'
import { opacity, showIcon, workshop } from './pictures.ts'
import { listen } from './pointers.ts'
import { fadeScreen } from './screen-fade.ts'
import { TickClock } from './tick-clock.ts'

/** A page that was out of sight doesn't make up for the time. */
const longest = 200
/** For what comes later, of the milliseconds of each painting. */
const ahead = 5

export const picturePreparation = new PicturePreparation()

/** Makes the game and keeps it going. */
export function play(canvas: HTMLCanvasElement, canvasSize: CanvasSize, kit: Omit<Kit, 'stage'> & { page: WebPage }) {
  const stage = new Stage(library, opacity)
  // A story for children goes on.
  stage.time.onError = (error) => console.error(error)
  const game = new Game({ ...kit, stage, showIcon, expect: picturePreparation.expect })
  const buttons = new Buttons(stage)
  let painter = new Painter(workshop)
  const context = canvas.getContext('2d', { alpha: false })!
  const paint = () => {
    context.fillStyle = 'white'
    context.fillRect(0, 0, canvas.width, canvas.height)
    painter.paint(context, stage.root, ...canvasSize.scale)
  }

  // A phone may take away all canvases while the game is in the back: what was drawn once is drawn anew.
  const renew = () => {
    painter.tidy(true)
    painter = new Painter(workshop)
    fresh = true
  }
  canvas.addEventListener('contextrestored', renew)
  // Safari doesn't tell of it.
  if (!('oncontextrestored' in canvas)) document.addEventListener('visibilitychange', renew)

  const box = canvas.parentElement!
  listen(box, game, buttons)
  // What follows the pointer is painted as often as the screen can, the rest on its ticks.
  let stirred = false
  box.addEventListener('pointermove', () => void (stirred = true))
  const tickClock = new TickClock()
  const overload = new Overload()
  let before = performance.now()
  /** Something has changed that nobody has seen yet. */
  let fresh = false
  let seen = game.currentScreen
  const frame = (now: number) => {
    requestAnimationFrame(frame)
    picturePreparation.work(ahead)
    // Until everything is there the last picture stays, and the story with it.
    if (fresh && !picturePreparation.has(stage.root)) return void (before = now)
    game.advance(Math.min(longest, now - before))
    before = now
    const ticks = tickClock.due(now)
    for (let i = 0; i < ticks; i++) {
      game.tick()
      buttons.tick()
    }
    kit.page.point(buttons.pointed)
    fresh ||= ticks > 0 || stirred || stage.tweens.busy
    stirred = false
    if (!fresh || !picturePreparation.has(stage.root)) return
    if (ticks && overload.feels(ticks)) canvasSize.coarsen()
    if (seen && seen !== game.currentScreen) fadeScreen(canvas)
    seen = game.currentScreen
    for (const end = performance.now() + ahead; performance.now() < end; ) {
      const next = picturePreparation.next(stage)
      if (!next) break
      painter.rehearse(context, next, ...canvasSize.scale)
    }
    paint()
    fresh = false
  }
  requestAnimationFrame(frame)
  // Whoever wants to look over the player's shoulder is told.
  dispatchEvent(new CustomEvent('pomsy', { detail: game }))
  return { game, repaint: () => void (fresh = true) }
}
