// Plays in Node, as fast as it can.
import { mkdirSync, writeFileSync } from 'node:fs'
import { createCanvas } from '@napi-rs/canvas'
import { dice } from '../../src/controller/dice.ts'
import { Tabletop } from '../../src/controller/tabletop.ts'
import { opacity, painter, pictures } from '../kit/workshop.ts'
import { Film, type Scenes } from './film.ts'
import { Remarks } from './remarks.ts'
import { type Habits, Session } from './session.ts'

export type Result = { ticks: number; taps: number; trouble?: string; picture?: string; remarks: string[] }

export async function playHere(seed: number, habits: Habits, scenes?: Scenes): Promise<Result> {
  await pictures()
  const errors: unknown[] = []
  const table = new Tabletop({ random: dice(seed), opacity, mishap: (error) => errors.push(error) })
  const remarks = new Remarks(table)
  table.game.createWelcome()
  const session = new Session(table.game, dice(-seed), habits)
  const film = scenes && new Film(`film-${seed}`, scenes)
  while (!session.done && !session.stuck && !errors.length) {
    table.ticks()
    const tap = session.next()
    film?.watch(table, session.ticks, tap)
    if (tap) table.tap(tap.x, tap.y)
  }
  film?.save()
  const { ticks, taps, stuck, last } = session
  const said = remarks.after(session)
  const [error] = errors
  const trouble = error instanceof Error ? error.stack : stuck
  if (!trouble) return { ticks, taps, remarks: said }

  const canvas = createCanvas(800, 480)
  const context = canvas.getContext('2d')
  painter().paint(context as unknown as CanvasRenderingContext2D, table.stage.root)
  if (last) {
    context.strokeStyle = '#f0f'
    context.lineWidth = 3
    context.strokeRect(last.x - 8, last.y - 8, 16, 16)
  }
  const picture = `out/stuck-${seed}.png`
  mkdirSync('out', { recursive: true })
  writeFileSync(picture, canvas.toBuffer('image/png'))
  return { ticks, taps, remarks: said, trouble: `${table.game.nextAction || 'before the first wish'}: ${trouble}`, picture }
}
