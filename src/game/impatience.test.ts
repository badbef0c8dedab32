import { expect, test } from 'vitest'
import { HeadlessGame } from '../../testing/headless-game.ts'
import { toy } from '../../testing/toy-level/plan.ts'

test.each([
  ['normal', 'watch tense sobbing tense sobbing'],
  ['normaljacket', 'watchjacket tensejacket sobbingjacket tensejacket'],
  ['Expnormaldog', 'Exptensedog Expsobbingdog Exptensedog'],
  ['lookstone', 'tense sobbing'],
  ['lookstick', 'turntense turnsobbing turntense'],
  ['turnnormal', 'turnwatch turntense'],
  ['rattlenormal', 'rattlewatch rattlenormal'],
  ['laugh', 'laugh laugh'],
])('from %s the waiting baby goes on to %s', (first, then) => {
  const steps = then.split(' ')
  const { game, stage, player } = new HeadlessGame({ plans: [{ ...toy, ready: [] }] })
  game.flow.startGame()
  // Her states are consecutive frames, as in her real state clips.
  const states = [...new Set([first, ...steps])]
  const labels = Object.fromEntries(states.map((state, frame) => [state, frame]))
  game.currentBaby = stage.root.add(
    stage.play({ labels, frames: states.length, layers: [], scripts: { 0: (clip) => clip.stop() } }),
  )
  game.isWaiting = true
  game.responseTime = 0
  const walk = steps.map(() => {
    for (let tick = 0; tick < 80; tick++) game.tick()
    const before = player.heard.length
    game.tick()
    game.responseTime = 0
    return [game.currentBaby?.label, ...player.heard.slice(before)]
  })
  const sound = (state: string) => {
    if (state.includes('watch')) return ['WatchSound']
    return state.includes('tense') ? ['TensedSound'] : state.includes('sobbing') ? ['SobSound'] : []
  }
  expect(walk).toEqual(steps.map((state) => [state, ...sound(state)]))
})
