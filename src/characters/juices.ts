// Pomsy, her mother and her father drink their juice at the camp, each when the player brings one.
import type { Story } from '../story.ts'

/** Somebody has drunk up. Was it the last one? Then the dog leaves his bone, and mother grows sleepy. */
export function drunkUp(story: Story, who: 'pomsyDrink' | 'momDrink' | 'dadDrink'): boolean {
  story[who] = true
  const all = story.pomsyDrink && story.momDrink && story.dadDrink
  if (all) {
    story.stop('boneEatSND')
    story.ask('bonedog', 'normal')
    story.ask('mom', 'sleepy')
  }
  return all
}
