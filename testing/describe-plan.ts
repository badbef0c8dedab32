// Writes a level's plan in sentences: plan.txt beside it.
import type { Ask, Plan, Step, Task } from '../src/levels/plan.ts'
import { wants } from '../src/levels/steps.ts'

const steps = (all: Step[] = []): string => all.map(({ words }) => words).join(', ')
const list = (words: string | string[] = []): string => [words].flat().join(' or ')
const capital = (text: string): string => text[0].toUpperCase() + text.slice(1)
const shown = (hand?: string): string => (hand ? ` (hand: ${hand})` : '')

function sentence({ wish, when, hand, tap, carry, from, ready, to, asked, taken, so }: Task): string {
  const [touch, goal] = [hand ?? []].flat()
  const state = when ? `${when[0]} shows ${when[1]}` : !wish && `the hand points at ${touch}`
  const begins = [wish && wants(wish).words, state].filter(Boolean).join(' while ')
  const source = from ? ` from ${list(from)}${ready === undefined ? '' : ` on frame ${ready}`}` : ''
  return [
    `${capital(begins)}${asked ? ` (${steps(asked)})` : ''}: tap ${list(tap)}${shown(touch)}`,
    carry ? `, carry ${carry}${source}${taken ? ` (${steps(taken)})` : ''} to ${list(to)}${shown(goal)}` : '',
    so ? `. Then ${steps(so)}.` : '.',
  ].join('')
}
const wish = ({ wish }: Ask): string => wish

export function describePlan({ scene, begin, ready, rounds = [], cues = [], patient, tasks }: Plan): string {
  const parts = [
    scene,
    begin && `At the beginning ${steps(begin)}.`,
    ready && `When the scene is open ${steps(ready)}.`,
    ...rounds.map(
      ({ gate, wishes, so }) => `In any order (${gate}): ${wishes.map(wish).join(', ')}${so ? `; then ${steps(so)}` : ''}.`,
    ),
    ...cues.map(({ flag, ticks = 1, so }) => `${ticks > 1 ? `${ticks} ticks after` : 'At'} ${flag}: ${steps(so)}.`),
    patient && `She stays patient over ${patient.join(', ')}.`,
    '',
    ...tasks.map(sentence),
  ]
  return `${parts.filter((part) => part !== undefined).join('\n')}\n`
}
