// Pomsy, the boy and his father drink coconuts at the table, each when the player brings one.
import type { Clips } from '../animation/clips.ts'
import { put } from '../animation/scripting.ts'
import type { Script } from '../engine/definition.ts'
import { covering, type Place } from '../engine/place.ts'
import { coconuts, seenFrom } from '../layout/level-places.ts'
import { partOf } from '../layout/painted-parts.ts'

/** Where somebody who sits at this place must put the cup in his hand, so that it stands where the level has his coconut. */
export function onTable(whose: keyof typeof coconuts, seat: Place): { x: number; y: number } {
  const picture = (part: string): Place => partOf(part)!.layers[0]
  const { x, y } = covering(picture('cocunetcopy'), seenFrom(coconuts[whose], seat), picture('coconutdrink'))
  return { x, y }
}

export const water: Clips = {
  /** Runs from the coconut into a mouth. */
  wt: {
    frames: 19,
    layers: [
      { show: 'Symbol10', x: 0.5, y: 0.4, scale: [1, 0.9], keys: { 9: { y: 1.5, scale: 1 }, 18: { y: 0.4, scale: [1, 0.9] } } },
    ],
  },
}

/** Whoever drinks last sends the dog back to his place, empties his bowl, and lets Pomsy say how good it was. */
export const drunk =
  (who: 'pomsyCoco' | 'dadCoco' | 'boyCoco'): Script =>
  (_, story) => {
    story[who] = true
    if (!story.pomsyCoco || !story.dadCoco || !story.boyCoco) return
    story.stopSound('drinkSND', 'boneEatSND')
    story.ask('dog', 'normal')
    put(story, 'dogbowl', { visible: true })
    story.ask('dogbowl', 1)
    story.ask('eatpomsy', 'tastetalk')
  }
