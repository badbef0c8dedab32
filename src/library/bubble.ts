// The bubble in which wishes appear hangs beside whoever wishes.
import type { Story } from '../story.ts'

/** Hangs a bubble elsewhere. It can turn over: its tail then points to the other side, or up. */
export function hang(story: Story, bubble: 'hint' | 'phint', x: number, y: number, turns?: 'aside' | 'upside down'): void {
  const it = story.find(bubble)
  if (!it) return
  it.x = x
  it.y = y
  if (turns === 'aside') it.scaleX *= -1
  if (turns === 'upside down') it.scaleY *= -1
}
