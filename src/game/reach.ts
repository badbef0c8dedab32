// Whether a finger reaches something: it is there, it is seen, and nobody has made it deaf.
import type { Node } from '../engine/node.ts'
import type { Point } from '../engine/place.ts'
import type { Touch } from '../engine/touch.ts'
import type { Pointer } from './page.ts'

const finger = [
  [0, 0],
  [14, 0],
  [0, 14],
  [-14, 0],
  [0, -14],
  [10, 10],
  [-10, 10],
  [-10, -10],
  [10, -10],
]
/** Where a tap may be meant, nearest first. A child's finger is broad and often just misses; a mouse or a pen has a point. */
export const spots = ({ x, y, kind }: Pointer): Point[] =>
  finger.slice(0, kind === 'touch' ? undefined : 1).map(([dx, dy]) => ({ x: x + dx, y: y + dy }))

export function reaches(touch: Touch, thing: Node | undefined, x: number, y: number): boolean {
  if (!thing?.onStage) return false
  for (let node: Node | undefined = thing; node; node = node.holder) if (!node.visible || node.deaf) return false
  return touch.over(thing, x, y)
}

/** A place to touch in somebody stands for all that is seen of him, as long as it is there; one in the scene for itself. */
export const meant = (thing: Node | undefined, scene: Node | undefined): Node | undefined =>
  thing?.layer?.show === 'hit' && thing.onStage && thing.holder !== scene ? thing.holder : thing
