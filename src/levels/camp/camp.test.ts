// The whole level, played by somebody who only follows the signs.
import { expect, test } from 'vitest'
import { Session } from '../../../tools/play/session.ts'
import { dice } from '../../controller/dice.ts'
import { Tabletop } from '../../controller/tabletop.ts'
import { Drawn, Picture } from '../../stage/leaves.ts'
import { boxOf } from '../../stage/measure.ts'
import type { Node } from '../../stage/node.ts'

/** By which picture somebody or something is known, whoever holds it, and how many of them are seen as the story goes on. */
const cast: Record<string, [picture: string, counts: string]> = {
  Pomsy: ['_50', '1 0'],
  mother: ['mom___', '1 0'],
  father: ['_4007pngcopy', '1'],
  puppy: ['_22', '1 0'],
  ball: ['_94', '1 0'],
  comb: ['_101', '1'],
  pot: ['Bitmap25', '1'],
  ladle: ['_84', '1'],
  bowls: ['_88', '3'],
  bone: ['_129', '1'],
  'her juice': ['_103', '1'],
  "father's juice": ['_127', '1'],
  "mother's juice": ['_91', '1'],
  // These look different while somebody uses them.
  book: ['_102', '1 0 1'],
  jar: ['_99', '1 0 1'],
  stones: ['Bitmap38', '1 0 1'],
  jacket: ['Bitmap37', '1 0'],
}
const width = 800
/** Where the sign hangs over the stage. */
const sign = { left: 522, bottom: 60 }

type Sight = { pictures: Map<string, number>; hidden: string[] }
/** What a player sees; thoughts and the hand only show it once more. */
function look(thing: Node, sight: Sight, speaks = ''): void {
  const { name = '', show } = thing.layer ?? {}
  if (!thing.shown || !thing.visible || thing.alpha <= 0 || ['hint', 'phint', 'hand'].includes(name)) return
  if (thing instanceof Picture) {
    const { x } = thing.toStage(thing.width / 2, 0)
    if (x > 0 && x < width) sight.pictures.set(thing.id, (sight.pictures.get(thing.id) ?? 0) + 1)
  }
  if (thing instanceof Drawn && speaks) {
    const [left, top, right, bottom] = boxOf(thing)!
    const [a, b] = [thing.toStage(left, top), thing.toStage(right, bottom)]
    const [from, to, high] = [Math.min(a.x, b.x), Math.max(a.x, b.x), Math.min(a.y, b.y)]
    if (from < 0 || to > width || high < (to > sign.left ? sign.bottom : 0)) sight.hidden.push(speaks)
  }
  const words =
    typeof show === 'string' && show.startsWith('texb') ? `${show} ${(thing as Node & { frame: number }).frame}` : speaks
  for (const inner of thing.things) if (inner) look(inner, sight, words)
}

/** Chance lets the first three wishes come in one order, and the three juices in another. */
function order(first: number): () => number {
  const numbers = [first, 5 - first].flatMap((way) => [((way % 3) + 0.5) / 3, (Math.floor(way / 3) + 0.5) / 2, 0])
  let i = 0
  return () => numbers[i++ % numbers.length]
}

test.each([0, 1, 2, 3, 4, 5])('order %i: the signs lead to the end, and everything is there once on every tick', (first) => {
  const table = new Tabletop({ random: order(first) })
  table.game.createWelcome()
  const session = new Session(table.game, dice(first), { level: 1 })
  const counts: Record<string, number[]> = {}
  const hidden = new Set<string>()
  while (!session.done && !session.stuck) {
    table.ticks()
    const tap = session.next()
    const level = table.game.currentStep
    if (level?.label === 'end') {
      const sight: Sight = { pictures: new Map(), hidden: [] }
      look(level, sight)
      for (const words of sight.hidden) hidden.add(words)
      for (const [name, [picture]] of Object.entries(cast)) {
        const count = sight.pictures.get(picture) ?? 0
        const before = (counts[name] ??= [])
        if (before.at(-1) !== count) before.push(count)
      }
    }
    if (tap) table.tap(tap.x, tap.y)
  }
  expect({ stuck: session.stuck, beside: [...session.beside], hidden: [...hidden] }).toEqual({ beside: [], hidden: [] })
  expect(Object.fromEntries(Object.entries(counts).map(([name, all]) => [name, all.join(' ')]))).toEqual(
    Object.fromEntries(Object.entries(cast).map(([name, [, told]]) => [name, told])),
  )
})
