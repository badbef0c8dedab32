import { expect, test } from 'vitest'
import { Tabletop } from './tabletop.ts'
import { toy } from './toy/plan.ts'

/** At the welcome screen, with its music. Two levels are enough to have a last one. */
function welcome(): Tabletop {
  const table = new Tabletop({ plans: [toy, { ...toy, music: ['ingame2MSC', 'IngameSound2'] }] })
  table.game.createWelcome()
  table.game.sounds.loop('welcomeMSC', 'WelcomeSound')
  return table.ticks()
}
const music = ({ player }: Tabletop) => [...player.loops].map(({ sound }) => sound)
const has = ({ game }: Tabletop, button: string) => game.currentScreen?.find(button) !== undefined
const visible = ({ game }: Tabletop, button: string) => game.currentScreen!.find(button)!.visible
const ended = (table: Tabletop) => {
  table.game.levelup = true
  return table.ticks(80)
}

test('from the welcome screen through all levels and back', () => {
  const table = welcome()
  const { game } = table
  table.push('BtnPlay').ticks(10)
  expect([game.currentScreen?.frame, music(table)]).toEqual([0, ['IngameSound1']])
  ended(table.push('BtnStart').ticks(40))
  table.push('mc.BtnNext').push('mc.BtnNext').ticks(10)
  expect([game.currentLevel, game.currentScreen?.frame, music(table)]).toEqual([2, 1, ['IngameSound2']])
  game.jumpCount = 2
  table.push('BtnStart').ticks(40)
  expect(game.jumpCount, 'counters go on').toBe(2)
  ended(table).push('mc.BtnNext').push('mc.BtnNext').ticks(10)
  expect([has(table, 'BtnPlayAgain'), music(table)]).toEqual([true, ['WinSound']])
  // It has yet to come in.
  table.tap(735, 412).ticks(60).tap(735, 412).ticks()
  expect([has(table, 'BtnPlay'), game.currentLevel, game.jumpCount, music(table)]).toEqual([true, 1, 0, ['WelcomeSound']])
})

test('the way on is locked until a video begins, and can be asked for again', () => {
  const table = welcome()
  const asked: string[] = []
  table.game.offers = { loadAd() {}, playAd: (kind) => void asked.push(kind) }
  ended(table.push('BtnPlay').ticks(10).push('BtnStart').ticks(40))
  table.push('mc.BtnNext').push('mc.BtnNext').ticks(20)
  expect([asked.length, table.game.currentLevel]).toEqual([2, 1])
  table.game.levelupLockUnlock()
  table.push('mc.BtnNext').ticks(10)
  expect(table.game.currentLevel).toBe(2)
})

test('home from a finished level begins everything anew', () => {
  const table = welcome()
  ended(table.push('BtnPlay').ticks(10).push('BtnStart').ticks(40)).push('mc.BtnHome').ticks(10)
  expect([has(table, 'BtnPlay'), table.game.currentStep, music(table)]).toEqual([true, undefined, ['WelcomeSound']])
})

test('pages beside the way lead back', () => {
  const table = welcome().push('BtnSetting').ticks(12)
  for (const button of ['BtnCredit', 'BtnInstruction']) {
    table.push(button).ticks(10)
    expect(has(table, 'BtnBack'), button).toBe(true)
    table.push('BtnBack').ticks(10).push('BtnSetting').ticks(12)
  }
  expect(music(table)).toEqual(['WelcomeSound'])
})

test('the settings unfold and fold, and the last tap wins', () => {
  const table = welcome()
  const heights = () =>
    ['BtnCredit', 'BtnInstruction', 'BtnSound'].map((name) => Math.round(table.game.currentScreen!.find(name)!.y))
  expect(heights()).toEqual([434, 434, 434])
  table.push('BtnSetting').ticks(12)
  expect(heights()).toEqual([364, 296, 227])
  table.tap(300, 100).ticks(12)
  expect(visible(table, 'BtnSound')).toBe(false)
  table.push('BtnSetting').ticks(12).push('BtnSetting').ticks(7).push('BtnSetting').ticks(20)
  expect([visible(table, 'BtnSound'), heights()]).toEqual([true, [364, 296, 227]])
})

test('the sound button is remembered', () => {
  const table = welcome().push('BtnSetting').ticks(12).push('BtnSound').ticks(10)
  const looks = () => [visible(table, 'BtnSound.s1'), visible(table, 'BtnSound.s2'), table.player.volume > 0.5]
  expect(looks()).toEqual([false, true, false])
  table.push('BtnInstruction').ticks(10).push('BtnBack').ticks(10)
  expect(looks()).toEqual([false, true, false])
  table.push('BtnSetting').ticks(12).push('BtnSound').ticks(10)
  expect(looks()).toEqual([true, false, true])
})
