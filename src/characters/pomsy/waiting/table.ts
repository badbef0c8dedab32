import type { Clips } from '../../../library/clips.ts'
import { atTable, type Face, inHand } from '../figure.ts'
import { mood } from '../moods.ts'

const seated = { wears: atTable }
const withRattle = { wears: (face: Face) => inHand(atTable(face), { show: 'raitelsdcopy', x: 26.4, y: 118.8, turn: -79.1 }) }

/** At the table, and with the rattle after the meal. */
export const whileTheyEat: Clips = {
  Babystnd34sittingnormal: mood('normal', [11, 12], seated),
  Babystnd34sittingcry: mood('cry', [4, 4], seated),
  Babystnd34sittingwatch: mood('watch', [12, 12], seated),
  Babystnd34sittingtense: mood('tense', [12, 12], seated),
  Babystnd34sittingsobing: mood('sobbing', [9, 10], seated),
  Babystnd34sittingclaping: mood('clap', [5, 5], seated),
  Babystnd34sittingnormalrattle: mood('normal', [11, 12], withRattle),
  Babystnd34sittingwatchrattle: mood('watch', [11, 12], { ...withRattle, sways: 'calm' }),
}
