import { describe, expect, test } from 'vitest'
import { toy } from '../levels/toy/plan.ts'
import type { Wish } from '../story.ts'
import { type Rules, Tabletop } from './tabletop.ts'

/** A toy level that has just begun, with its first wish chosen. */
function begun(first: Wish = 'h_ball', rules: Rules = {}): Tabletop {
  const wishes = toy.rounds![0].wishes
  for (let seed = 0; ; seed++) {
    const table = new Tabletop({ seed, plans: [toy], ...rules })
    table.game.createWelcome()
    table.push('BtnPlay').ticks(10).push('BtnStart')
    table.until(() => table.game.nextAction !== '')
    if (table.game.nextAction === first) return table
    if (seed > 20 * wishes.length) throw new Error(`${first} never comes first`)
  }
}
const places = {
  ball: [130, 400],
  book: [250, 400],
  soup: [370, 400],
  baby: [300, 270],
  mother: [500, 260],
  bed: [640, 320],
} as const
type Place = keyof typeof places

/** What a player can see and hear of the game. */
const seen = ({ game, player }: Tabletop) => ({
  hint: game.level?.bubbles.baby.shown,
  phint: game.level?.bubbles.others.shown,
  hand: game.find('hand')?.frame,
  carries: game.level?.tasks.carrying.copy?.layer?.name,
  baby: game.currentBaby?.label,
  mother: game.find('mom')?.label,
  loops: [...player.loops].map(({ sound }) => sound),
})

describe('the toy level', () => {
  type Row = [what: string, does: (table: Tabletop) => unknown, then: Partial<ReturnType<typeof seen>>]
  const to = (place: Place) => (table: Tabletop) => table.tap(...places[place]).ticks(10)
  const rows: Row[] = [
    ['a wish ripens', (table) => table.ticks(4), { hint: '', hand: 0 }],
    ['and the hand points at the ball', (table) => table.ticks(3), { hint: 'h_ball', hand: 2 }],
    ['nobody wants the book yet', to('book'), { carries: undefined }],
    ['the ball is taken', to('ball'), { carries: 'Dball', hand: 1 }],
    ['the mother has no use for it', to('mother'), { carries: 'Dball', hint: 'h_ball' }],
    ['the baby has', to('baby'), { carries: undefined, hint: '', baby: 'laugh', loops: ['IngameSound1', 'LaughSound'] }],
  ]
  test('plays', () => {
    const table = begun()
    for (const [what, does, then] of rows) {
      does(table)
      expect(seen(table), what).toMatchObject(then)
    }
  })
})
