import { expect, test } from 'vitest'
import { HeadlessGame } from '../../testing/headless-game.ts'
import { opacity, pictures } from '../../testing/node-canvas.ts'
import { PlaySession } from '../../testing/play-session.ts'
import type { Node } from '../engine/clips/node.ts'
import { seededRandom } from '../engine/random.ts'
import type { Taps } from '../game/taps.ts'

const grid = (step: number) =>
  Array.from({ length: (800 / step) * (480 / step) }, (_, i) => {
    const [column, row] = [i % (800 / step), Math.floor(i / (800 / step))]
    return [(column + 0.5) * step, (row + 0.5) * step] as const
  })
const [stage, finely] = [grid(10), grid(4)]
/** The least distance between the fingertip of the hand and the edge of what it points at. */
const inside = 6
const around = Array.from({ length: 8 }, (_, i) => [inside * Math.cos((i * Math.PI) / 4), inside * Math.sin((i * Math.PI) / 4)])

/** Whether a mouse does something there: it takes what is wished for, or gives it. Unlike a finger it has no tolerance. */
const works = (taps: Taps, x: number, y: number): boolean => {
  const { task } = taps.carrying
  const mouse = { x, y, id: 1, kind: 'mouse' } as const
  return task ? taps.belongs(task, mouse) : !!taps.touched(mouse)
}

/** How much of a thing the pointing hand covers at most. */
const most = 0.45
function hides({ game, stage: { touch } }: HeadlessGame, thing?: Node): boolean {
  const seen = finely.filter(([x, y]) => touch.over(thing, x, y))
  return seen.filter(([x, y]) => touch.over(game.find('hand'), x, y)).length > most * seen.length
}

test.each([1, 2, 3])(
  'level %i: whatever can be taken or given to can be touched all over, and the hand points well inside it without hiding it',
  async (level) => {
    await pictures()
    const headless = new HeadlessGame({ opacity })
    const { game } = headless
    const session = new PlaySession(game, seededRandom(level), { level })
    const dead = new Set<string>()
    while (!session.done && !session.stuck) {
      headless.ticks()
      const tap = session.next()
      const taps = game.level?.taps
      if (tap && taps && !game.level?.levelupDone) {
        const touched = taps.touched({ ...tap, id: 1, kind: 'touch' })
        const task = taps.carrying.task ?? touched?.task
        if (!taps.carrying.task && hides(headless, touched?.source)) dead.add(`${touched?.source?.layer?.name} below the hand`)
        const places = taps.carrying.task ? [task?.to] : [task?.tap, task?.from]
        for (const place of places.flat()) {
          // An area inside a character stands for the whole character.
          const name = place?.replace(/\.\w+hit$/, '')
          const thing = name ? game.find(name) : undefined
          if (thing?.layer?.show === 'hit') continue
          if (stage.some(([x, y]) => headless.stage.touch.over(thing, x, y) && !works(taps, x, y))) dead.add(`part of ${name}`)
        }
        if (tap.why.startsWith('the hand') && !around.every(([x, y]) => works(taps, tap.x + x, tap.y + y)))
          dead.add(`beside the tip at ${game.find('hand')?.label}`)
      }
      if (tap) headless.tap(tap.x, tap.y)
    }
    expect([session.stuck, ...dead]).toEqual([undefined])
  },
)

const children = { 'drags everything to its place': 1, 'now drags, now taps': 0.5 }
test.each(Object.entries(children).flatMap(([child, drags]) => [1, 2, 3].map((level) => [level, child, drags] as const)))(
  'level %i ends well for a child who %s',
  (level, _, drags) => {
    const headless = new HeadlessGame()
    const session = new PlaySession(headless.game, seededRandom(level), { level, drags })
    while (!session.done && !session.stuck) {
      const move = headless.ticks() && session.next()
      if (move) headless.do(move)
    }
    expect([session.stuck, ...session.beside]).toEqual([undefined])
  },
)
