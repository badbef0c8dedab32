// Where faces are seen now: nobody and nothing comes to rest on them.
import { type Box, boxOf, boxThrough } from '../engine/bounds.ts'
import type { Node } from '../engine/node.ts'

/** The eyes and mouths of everybody in a scene, without those of whoever is carried and of pictures in thoughts. */
export function facesIn(thing: Node, carried: Node): Box[] {
  if (!thing.shown || !thing.visible || thing.deaf || thing === carried) return []
  if (!/eye|mouth/i.test(thing.layer?.part ?? '')) return thing.things.flatMap((one) => (one ? facesIn(one, carried) : []))
  const box = boxOf(thing)
  return box ? [boxThrough(thing.matrixIn(), box)] : []
}
