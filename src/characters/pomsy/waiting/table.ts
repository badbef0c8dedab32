import type { Clips } from '../../../library/clips.ts'
import { atTable, type Face, inHand } from '../figure.ts'
import { mood } from '../moods.ts'

const seated = { wears: atTable }
const withRattle = { wears: (face: Face) => inHand(atTable(face), { show: 'raitelsdcopy', x: 26.4, y: 118.8, turn: -79.1 }) }

/** At the table, and with the rattle after the meal. */
export const whileTheyEat: Clips = {
  Babystnd34sittingnormal: mood('normal', seated),
  Babystnd34sittingcry: mood('cry', seated),
  Babystnd34sittingwatch: mood('watch', seated),
  Babystnd34sittingtense: mood('tense', seated),
  Babystnd34sittingsobing: mood('sobbing', seated),
  Babystnd34sittingclaping: mood('clap', seated),
  Babystnd34sittingnormalrattle: mood('normal', withRattle),
  Babystnd34sittingwatchrattle: mood('watch', { ...withRattle, sways: 'calm' }, [11, 12]),
}
