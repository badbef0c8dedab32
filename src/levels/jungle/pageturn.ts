// It gets dark for a moment when they have ridden away, and when the road begins anew some time after they have arrived.
import type { Definition } from '../../stage/definition.ts'
import { pageTurn } from '../pageturn.ts'

/** So long the elephant walks out of the jungle, and so long along the road. */
const [leaves, road] = [84, 170]
const [waits, goes] = [1, 2]
const first = goes + leaves
const { scripts, ...turning } = pageTurn('#0b1233', [first, first + 2 * road], 2 * road)

export const nightfall: Definition = {
  ...turning,
  scripts: { ...scripts, [waits]: (clip, story) => story.find('mogli')?.label === 'go' || clip.playFrom(0) },
}
