// What scripts do to things of the level, besides sending them to a state. What the level doesn't have is passed over.
import type { Clip } from '../stage/clip.ts'
import type { Story, Wish } from '../story.ts'

/** Puts something elsewhere, or hides it. */
export function put(story: Story, name: string, to: Partial<Pick<Clip, 'x' | 'y' | 'visible'>>): void {
  Object.assign(story.find(name) ?? {}, to)
}

/** Hangs the bubble of a wish, or the talk box, elsewhere. It can turn over: its tail then points to the other side, or up. */
export function hang(
  story: Story,
  bubble: 'hint' | 'phint' | 'diagBox',
  x: number,
  y: number,
  turns?: 'aside' | 'upside down',
): void {
  put(story, bubble, { x, y })
  const it = story.find(bubble)
  if (it && turns) it[turns === 'aside' ? 'scaleX' : 'scaleY'] *= -1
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
