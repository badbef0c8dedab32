// In the page: a robot plays the whole game as fast as the machine can, and now and then it is painted.
import { seededRandom } from '../../src/engine/random.ts'
import { noAds } from '../../src/game/ad-requests.ts'
import type { Game } from '../../src/game/game.ts'
import { PlaySession } from '../../testing/play-session.ts'

declare global {
  // For the tool: why the robot got stuck, if it did.
  var playRound: ((seed: number) => Promise<string | undefined>) | undefined
}

const step = 1000 / 30
const painted = () => new Promise(requestAnimationFrame)

addEventListener('pomsy', (event) => {
  const game = (event as CustomEvent<Game>).detail
  globalThis.playRound = async (seed) => {
    // Without advertisements.
    game.ads = noAds(game)
    // The clips of the levels are still being read.
    while (!game.stage['library'].clip(game.plan.scene)) await painted()
    const session = new PlaySession(game, seededRandom(-seed))
    while (!session.done && !session.stuck) {
      game.tick()
      game.advance(step)
      const tap = session.next()
      if (tap) {
        game.press({ ...tap, id: 1, kind: 'touch' })
        game.release({ ...tap, id: 1, kind: 'touch' })
      }
      if (session.ticks % 60 === 0) await painted()
    }
    return session.stuck
  }
})
