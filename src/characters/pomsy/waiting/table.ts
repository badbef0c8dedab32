import type { Clips } from '../../../library/clips.ts'
import { atTable } from '../figure.ts'
import { mood } from '../moods.ts'
import { withRattle } from '../table/rattle.ts'

const seated = { wears: atTable }
const playing = { wears: withRattle }

/** At the table, and with the rattle after the meal. */
export const whileTheyEat: Clips = {
  Babystnd34sittingnormal: mood('normal', seated),
  Babystnd34sittingcry: mood('cry', seated),
  Babystnd34sittingwatch: mood('watch', seated),
  Babystnd34sittingtense: mood('tense', seated),
  Babystnd34sittingsobing: mood('sobbing', seated),
  Babystnd34sittingclaping: mood('clap', seated),
  Babystnd34sittingnormalrattle: mood('normal', playing),
  Babystnd34sittingwatchrattle: mood('watch', { ...playing, sways: 'calm' }, [11, 12]),
}
