import { expect, test } from 'vitest'
import type { Pointer } from './page.ts'
import { Tabletop } from './tabletop.ts'
import { toy } from './toy/plan.ts'

/** The toy level with all wishes up to us. */
function free(): Tabletop {
  const table = new Tabletop({ plans: [{ ...toy, rounds: [] }] })
  table.game.createWelcome()
  table.push('BtnPlay').ticks(10).push('BtnStart')
  table.until(() => table.game.currentStep?.label === 'end')
  return table
}
const asked = () => {
  const table = free()
  table.game.showHint('h_ball')
  return table.ticks(8)
}
const carried = ({ game }: Tabletop) => game.level?.tasks.carrying.dragObject

test('neither the hand nor a bubble keeps a tap from what lies under it', () => {
  const table = asked()
  for (const [name, x, y] of [
    ['hand', 130, 395],
    ['hint', 130, 400],
  ] as const) {
    const thing = table.game.find(name)!
    const { x: own, y: down } = thing.find('hint')?.toStage(460, -164) ?? { x, y }
    thing.x += x - own
    thing.y += y - down
    expect(table.stage.touch.over(thing, 130, 395), name).toBe(true)
  }
  expect(carried(table.tap(130, 395))?.layer?.name).toBe('Dball')
})

test('two quick taps on one spot take a thing and keep it', () => {
  const table = asked()
  // The baby stands where the ball lies.
  Object.assign(table.game.find('pomsy')!, { x: 130, y: 360 })
  table.tap(130, 400).ticks(3).tap(135, 404)
  expect(carried(table)).toBeDefined()
  table.ticks(6).tap(135, 404)
  expect(carried(table)).toBeUndefined()
})

test.each([
  ['touch', 10, true],
  ['touch', 20, false],
  ['mouse', 10, false],
] as const)('a %s that misses a thing by %i takes it: %s', (kind, by, takes) => {
  expect(!!carried(asked().tap(170 + by, 400, { kind }))).toBe(takes)
})

test('a sobbing baby is quiet when she is taken, though another finger puts her down at once', () => {
  const table = free()
  table.game.showHint('h_pomsy')
  table.ticks(8).game.loop('sobbingSND', 'SobSound')
  expect(carried(table.tap(300, 270))?.layer?.name).toBe('Dbaby')
  expect(carried(table.tap(640, 320, { id: 2 }))).toBeUndefined()
  expect([...table.ticks(20).player.loops].map(({ sound }) => sound)).toEqual(['IngameSound1'])
})

test('a thing in hand comes to the finger that taps, also where it does not belong', () => {
  const table = asked().tap(130, 400).ticks(10).tap(700, 100)
  expect([carried(table)?.x, carried(table)?.y]).toEqual([700, 100])
})

test('the big hand stands in for a mouse, and for nothing else', () => {
  const table = asked()
  const { game, page } = table
  const hand = game.find('bighand')!
  const move = (x: number, kind: Pointer['kind']) => {
    game.move({ x, y: 200, id: 1, kind })
    return [hand.visible && hand.x === x, page.mouse]
  }
  expect(move(100, 'touch')).toEqual([false, true])
  expect(move(200, 'mouse')).toEqual([true, false])
  table.tap(130, 400, { kind: 'mouse' })
  expect(hand.visible, 'as soon as it holds something').toBe(false)
  expect(move(300, 'mouse'), 'while something is carried').toEqual([false, false])
  game.callPause()
  expect(move(400, 'mouse'), 'during a pause').toEqual([false, true])
  game.callUnpause()
  game.levelup = true
  table.ticks(45)
  expect(move(500, 'mouse'), 'under the panel').toEqual([false, true])
})

test('a bubble without a picture of the last wish keeps its own, and that can be fulfilled', () => {
  const table = free()
  table.game.showHint('h_ball')
  table.ticks(2).game.showPHint('h_jacket')
  table.ticks(8)
  expect([table.game.nextAction, table.game.level?.bubbles.baby.shown]).toEqual(['h_jacket', 'h_ball'])
  expect(carried(table.tap(130, 400))).toBeDefined()
})

test('a new wish is seen at once in an open bubble', () => {
  const table = asked()
  table.game.showHint('h_pomsy')
  expect(table.game.level?.bubbles.baby.shown).toBe('h_pomsy')
})

test('what a level does not have is passed over', () => {
  const { game } = free()
  game.ask('airAnim', 'on')
  game.ask('pomsy.nobody', 3)
  game.showTalkHint('monkey')
  expect(game.find('pomsy.nobody.here')).toBeUndefined()
})

test('a level that is made while nobody looks waits for its player', () => {
  const table = new Tabletop({ plans: [toy] })
  const { game, page, player } = table
  game.createWelcome()
  table.push('BtnPlay').ticks(10).push('BtnStart')
  game.loudness.pageHidden()
  table.ticks(10)
  expect([page.paused, game.loudness.Paused, player.volume < 0.01]).toEqual([true, true, true])
})
