// Where the thought bubbles are in a level.
import type { Wish } from '../story.ts'

/**
 * The middle of the bubble, and on which side its small dots lead to the thinking figure: below on the left by default. Where
 * people sit close together it is smaller.
 */
export type Spot = [x: number, y: number, dots?: 'left' | 'right' | 'above' | 'right above', size?: number]
export type Spots = Partial<Record<Wish, Spot>>

/** How the bubble is mirrored for that. */
export const turned = ([, , dots]: Spot): [x: number, y: number] => [
  dots?.includes('right') ? -1 : 1,
  dots?.includes('above') ? -1 : 1,
]
/** Several wishes at the same place. */
export const at = (spot: Spot, ...wishes: Wish[]): Spots => Object.fromEntries(wishes.map((wish) => [wish, spot]))
