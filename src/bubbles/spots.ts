// Where thoughts hang in a level.
import type { Wish } from '../story.ts'

/**
 * The middle of the cloud, and where the dots lie that lead to whoever thinks: below on the left, unless it says
 * otherwise. Where people sit close together it is smaller.
 */
export type Spot = [x: number, y: number, dots?: 'left' | 'right' | 'above' | 'right above', size?: number]
export type Spots = Partial<Record<Wish, Spot>>

/** How the cloud is turned round or over, so that its dots lie there. */
export const turned = ([, , dots]: Spot): [x: number, y: number] => [
  dots?.includes('right') ? -1 : 1,
  dots?.includes('above') ? -1 : 1,
]
/** Some of somebody's wishes, all at one place. */
export const at = (spot: Spot, ...wishes: Wish[]): Spots => Object.fromEntries(wishes.map((wish) => [wish, spot]))
