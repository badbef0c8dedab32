// Whether a finger reaches something: it is there, it is seen, and nobody has made it deaf.
import type { Node } from '../stage/node.ts'
import type { Touch } from '../stage/touch.ts'

export function reaches(touch: Touch, thing: Node | undefined, x: number, y: number): boolean {
  if (!thing?.onStage) return false
  for (let node: Node | undefined = thing; node; node = node.holder) if (!node.visible || node.deaf) return false
  return touch.over(thing, x, y)
}
