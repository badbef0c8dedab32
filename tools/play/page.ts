// In the page: a child sits in front of the game and says where to tap. The tap itself comes from outside, as a real one.
import { dice } from '../../src/controller/dice.ts'
import type { Game } from '../../src/controller/game.ts'
import type { Tap } from './child.ts'
import { type Habits, Session } from './session.ts'

export type Seat = { session?: Session; tap?: Tap; taste: { seed: number; habits: Habits } }
declare global {
  // What the tool outside has put here, and reads.
  var seat: Seat
}

Math.random = dice(seat.taste.seed)
addEventListener('pomsy', (event) => {
  const game = (event as CustomEvent<Game>).detail
  const { tick } = game
  game.tick = () => {
    tick.call(game)
    if (!game.currentScreen || seat.tap) return
    seat.session ??= new Session(game, dice(-seat.taste.seed), seat.taste.habits)
    seat.tap = seat.session.next()
  }
})
