// What scripts do to things of the level, besides sending them to a state. What the level doesn't have is passed over.
import type { Clip } from '../engine/clip.ts'
import type { Story, Wish } from '../story.ts'

/** Puts something elsewhere, or hides it. */
export function put(story: Story, name: string, to: Partial<Pick<Clip, 'x' | 'y' | 'visible'>>): void {
  Object.assign(story.find(name) ?? {}, to)
}

type Bubble = 'hint' | 'phint' | 'oehint' | 'diagBox'
/** Hangs the bubble of a wish, or the talk box, elsewhere. Turned round its tail points to the other side, turned over up. */
export function hang(story: Story, bubble: Bubble, x: number, y: number, turned?: 'round' | 'over'): void {
  put(story, bubble, { x, y })
  const it = story.find(bubble)
  if (it && turned) it[turned === 'round' ? 'scaleX' : 'scaleY'] *= -1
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
