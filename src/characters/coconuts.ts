// Pomsy, the boy and his father drink coconuts at the table, each when the player brings one.
import { put } from '../library/move.ts'
import type { Script } from '../stage/definition.ts'

/** Whoever drinks last sends the dog back to his place, empties his bowl, and lets Pomsy say how good it was. */
export const drunk =
  (who: 'pomsyCoco' | 'dadCoco' | 'boyCoco'): Script =>
  (_, story) => {
    story[who] = true
    if (!story.pomsyCoco || !story.dadCoco || !story.boyCoco) return
    story.stop('drinkSND', 'boneEatSND')
    story.ask('dog', 'normal')
    put(story, 'dogbowl', { visible: true })
    story.ask('dogbowl', 1)
    story.ask('eatpomsy', 'tastetalk')
  }
