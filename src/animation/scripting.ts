// What scripts do to things of the level, besides sending them to a state. What the level doesn't have is passed over.
import type { Clip } from '../engine/clip.ts'
import type { Story, Wish } from '../story.ts'

/** Puts something elsewhere, or hides it. */
export function put(story: Story, name: string, to: Partial<Pick<Clip, 'x' | 'y' | 'visible'>>): void {
  Object.assign(story.find(name) ?? {}, to)
}

/** The baby is patient again, and waits in this state. */
export function waits(story: Story, state: string): void {
  story.responseTime = 0
  story.currentBaby?.goto(state)
}

/** The baby wishes for something, and waits for it in this state. */
export function wishes(story: Story, wish: Wish, state: string): void {
  story.showHint(wish)
  waits(story, state)
}
