// Something changes hands. Whoever has it next is shown by another clip, but takes it over where and as large as it was seen.
import { Clip } from './clip.ts'
import type { Node } from './node.ts'
import type { Point } from './place.ts'
import { Sight } from './sight.ts'
import type { Time } from './time.ts'

/** What has appeared meanwhile, what is new in somebody's hands, and what he has no longer. */
export type Changes = { appeared: Clip[]; gets: Node[]; loses: Node[] }

export function changesDuring(steps: () => void, time: Time): Changes {
  const changes: Changes = { appeared: [], gets: [], loses: [] }
  time.changes = changes
  try {
    steps()
  } finally {
    time.changes = undefined
  }
  return changes
}

/** Him whom a clip shows, or the thing itself. */
export const sightOf = (clip: Clip): Sight => new Sight(clip.figure ?? clip)

/** What is touched is no further from the finger. */
const reach = 400
/** Who or what looks like this, nearest to the finger that touches it. */
export function lookAlike(scene: Clip, like: Sight, { x, y }: Point): Sight | undefined {
  let nearest: Sight | undefined
  let least = reach
  const look = (thing?: Node): void => {
    if (!(thing instanceof Clip) || !thing.shown || !thing.visible || thing.layer?.deaf) return
    if (!like.isOf(thing)) {
      thing.things.forEach(look)
      return
    }
    const sight = new Sight(thing)
    const [{ middle }] = sight.marks
    const away = Math.hypot(middle.x - x, middle.y - y)
    if (away > least) return
    nearest = sight
    least = away
  }
  look(scene)
  return nearest
}

/** In bubbles there are only pictures of somebody. */
const isThought = ({ holder, layer }: Node): boolean => !!layer?.deaf || (!!holder && isThought(holder))
/** Who or what has appeared and looks like this. */
function successor(before: Sight, appeared: Clip[]): Clip | undefined {
  for (const clip of appeared) {
    let found = (before.clip.isFigure && clip.figure) || clip
    if (!clip.onStage || isThought(clip) || !before.isOf(found)) continue
    // It may be put together from several clips.
    while (before.isOf(found.holder as Clip)) found = found.holder as Clip
    return found
  }
}
/** It comes to where it is shown now; if it looks otherwise there, it is what somebody has just got into his hands. */
export function handOver(before: Sight, { appeared, gets }: Changes): void {
  const now = successor(before, appeared)
  if (now) now.comeFrom(before)
  else if (!before.clip.isFigure) for (const thing of gets) if (thing instanceof Clip) thing.comeFrom(before)
}
