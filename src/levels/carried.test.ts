import { expect, test } from 'vitest'
import { Tabletop } from '../controller/tabletop.ts'
import { Picture } from '../stage/leaves.ts'
import type { Node } from '../stage/node.ts'

const shut = '_424'
const shows = (thing: Node, id: string): boolean =>
  thing.shown && (thing instanceof Picture ? thing.id === id : thing.things.some((inner) => inner && shows(inner, id)))

test.each([1, 2, 3])('level %i: in the hand, too, Pomsy blinks', (level) => {
  const table = new Tabletop()
  const { game } = table
  game.currentLevel = level
  game.flow.startGame()
  table.ticks().game.currentStep?.playFrom('gameplay')
  const blinks = Array.from({ length: 80 }, () => shows(table.ticks().game.find('Dbaby')!, shut))
  expect(blinks.filter(Boolean)).toHaveLength(6)
})
