// Pomsy, her mother and her father drink their juice at the camp, each when the player brings one.
import type { Story } from '../story.ts'

/** Somebody has drunk up. Whoever is the last calls the dog from his bone and makes mother sleepy; it says whether that was so. */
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
