// The stage with the game on it: everything that has to wait for the library.
import { Game, type Kit } from '../controller/game.ts'
import { library } from '../library/index.ts'
import { Buttons } from '../stage/buttons.ts'
import { Painter } from '../stage/paint.ts'
import { Stage } from '../stage/stage.ts'
import { Backstage } from './backstage.ts'
import type { Host } from './host.ts'
import { turnLeaf } from './leaf.ts'
import { Pace } from './pace.ts'
import { opacity, showIcon, workshop } from './pictures.ts'
import { listen } from './pointers.ts'
import type { Screen } from './screen.ts'
import { Strain } from './strain.ts'

/** A page that was out of sight doesn't make up for the time. */
const longest = 200
/** For what comes later, of the milliseconds of each painting. */
const ahead = 5

export const backstage = new Backstage()

/** Makes the game and keeps it going. */
export function play(canvas: HTMLCanvasElement, screen: Screen, kit: Omit<Kit, 'stage'> & { page: Host }) {
  const stage = new Stage(library, opacity)
  // A story for children goes on.
  stage.time.mishap = (error) => console.error(error)
  const game = new Game({ ...kit, stage, showIcon, expect: backstage.expect })
  const buttons = new Buttons(stage)
  let painter = new Painter(workshop)
  const context = canvas.getContext('2d', { alpha: false })!
  const paint = () => {
    context.fillStyle = 'white'
    context.fillRect(0, 0, canvas.width, canvas.height)
    painter.paint(context, stage.root, ...screen.scale)
  }

  // A phone may take away all canvases while the game is in the back: what was drawn once is drawn anew.
  const renew = () => {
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
  const pace = new Pace()
  const strain = new Strain()
  let before = performance.now()
  /** Something has changed that nobody has seen yet. */
  let fresh = false
  let seen = game.currentScreen
  const frame = (now: number) => {
    requestAnimationFrame(frame)
    backstage.work(ahead)
    // Until everything is there the last picture stays, and the story with it.
    if (fresh && !backstage.has(stage.root)) return void (before = now)
    game.advance(Math.min(longest, now - before))
    before = now
    const ticks = pace.due(now)
    for (let i = 0; i < ticks; i++) {
      game.tick()
      buttons.tick()
    }
    kit.page.point(buttons.pointed)
    fresh ||= ticks > 0 || stirred || stage.tweens.busy
    stirred = false
    if (!fresh || !backstage.has(stage.root)) return
    if (ticks && strain.feels(ticks)) screen.coarsen()
    if (seen && seen !== game.currentScreen) turnLeaf(canvas)
    seen = game.currentScreen
    paint()
    fresh = false
  }
  requestAnimationFrame(frame)
  // Whoever wants to look over the player's shoulder is told.
  dispatchEvent(new CustomEvent('pomsy', { detail: game }))
  return { game, repaint: () => void (fresh = true) }
}
