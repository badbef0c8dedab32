// While the baby waits, her mood changes from time to time, until somebody brings what she wants.
import type { Clip } from '../engine/clip.ts'
import type { Game } from './game.ts'

/** Ticks until the next mood. */
const patience = 80

/** The next state after each one: she looks around, grows tense, sobs, and then goes back and forth. */
const next: Record<string, string> = {
  normal: 'watch',
  watch: 'tense',
  tense: 'sobbing',
  sobbing: 'tense',
  normaljacket: 'watchjacket',
  watchjacket: 'tensejacket',
  tensejacket: 'sobbingjacket',
  sobbingjacket: 'tensejacket',
  lookstone: 'tense',
  lookstick: 'turntense',
  turnnormal: 'turnwatch',
  turnwatch: 'turntense',
  turntense: 'turnsobbing',
  turnsobbing: 'turntense',
  rattlenormal: 'rattlewatch',
  rattlewatch: 'rattlenormal',
}
/** These states have their moods on three consecutive frames. */
const inRow = /Exp(normal|tense|sobbing)/

export function babyReaction(game: Game): void {
  if (game.responseTime >= patience) {
    if (game.currentBaby) moveOn(game, game.currentBaby)
    game.responseTime = 0
  }
  game.responseTime++
}

function moveOn(game: Game, baby: Clip): void {
  const { label } = baby
  const row = inRow.exec(label)
  const to = row ? baby.frame + (row[1] === 'sobbing' ? -1 : 1) : next[label]
  if (to === undefined) return
  baby.goto(to)
  const mood = baby.label
  if (mood.includes('watch')) game.once('watchSND', 'WatchSound')
  else if (mood.includes('tense')) game.once('tensedSND', 'TensedSound')
  else if (mood.includes('sobbing')) game.loop('sobbingSND', 'SobSound')
}
