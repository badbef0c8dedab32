// Tasks in which somebody is carried from one place to the next. His wish is hidden meanwhile.
import type { Step, Task } from '../plan.ts'
import { ask, away, babyIs, hide, patient } from '../steps.ts'

type Carried = Pick<Task, 'tap' | 'carry' | 'taken'>
const gone = (bubble: 'hint' | 'phint', from: string): Step[] => [hide(bubble), ask(from, 'blank'), away(from)]

export const boy = (from: string): Carried => ({ tap: ['boy', from], carry: 'Dmogli', taken: gone('phint', from) })
export const father = (from: string): Carried => ({ tap: from, carry: 'Ddad', taken: gone('phint', from) })
/** How she looks while she is carried: 1 from the drums, 2 from the shrine, 3 from the bath, 4 from the table. */
export const pose = (frame: number): Step => ask('Dbaby', frame)
export const pomsy = (from: string, ...held: Step[]): Carried => ({
  tap: from,
  carry: 'Dbaby',
  taken: [...gone('hint', from), ...held],
})
export const arrives = (who: string, does: string): Step[] => [babyIs(who), ask(who, does), patient]
