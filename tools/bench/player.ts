// In the page: a child plays through the whole game as fast as the machine can, and now and then a picture of it is painted.
import { dice } from '../../src/controller/dice.ts'
import type { Game } from '../../src/controller/game.ts'
import { noOffers } from '../../src/controller/offers.ts'
import { Session } from '../play/session.ts'

declare global {
  // For the tool outside. Tells why the child got stuck, if it did.
  var playRound: ((seed: number) => Promise<string | undefined>) | undefined
}

const step = 1000 / 30
const painted = () => new Promise(requestAnimationFrame)

addEventListener('pomsy', (event) => {
  const game = (event as CustomEvent<Game>).detail
  globalThis.playRound = async (seed) => {
    // No advertisement stands in the way.
    game.offers = noOffers(game)
    const session = new Session(game, dice(-seed))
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
