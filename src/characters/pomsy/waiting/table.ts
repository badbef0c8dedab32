// The moods of Pomsy at the table, and with the rattle after the meal.
import type { Clips } from '../../../animation/clips.ts'
import type { Figure } from '../../../animation/rig.ts'
import { attentive } from '../expression.ts'
import { atTable, type Face } from '../figure.ts'
import { mood } from '../moods.ts'
import { withRattle } from '../table/rattle.ts'

const seated = { wears: atTable }
/** She looks up to those who speak to her, over to the animals, and down at the meal that is handed round. */
const sights = {
  hostsSpeak: 'beside',
  animalsCome: 'toMother',
  carriedLeft: 'aside',
  carriedBefore: 'down',
  carriedRight: 'downAside',
} as const
const listening = (wears: (face: Face) => Figure) => ({ wears: attentive(wears, 'ahead', sights) })
const playing = { wears: withRattle }

export const whileTheyEat: Clips = {
  Babystnd34sittingnormal: mood('normal', listening(atTable)),
  Babystnd34sittingcry: mood('cry', seated),
  Babystnd34sittingwatch: mood('watch', seated),
  Babystnd34sittingtense: mood('tense', seated),
  Babystnd34sittingsobing: mood('sobbing', seated),
  Babystnd34sittingclaping: mood('clap', seated),
  Babystnd34sittingnormalrattle: mood('normal', listening(withRattle)),
  Babystnd34sittingwatchrattle: mood('watch', { ...playing, sways: 'calm' }, [11, 12]),
}
