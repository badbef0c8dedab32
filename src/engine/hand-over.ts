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
/** What looks like this, nearest to the finger that touches it. */
export function lookAlike(scene: Clip, like: Sight, { x, y }: Point): Sight | undefined {
  let nearest: Sight | undefined
  let least = reach
  const look = (thing?: Node): void => {
    if (!(thing instanceof Clip) || !thing.shown || !thing.visible || thing.layer?.deaf) return
    const sight = new Sight(thing)
    if (!sight.isLike(like)) {
      thing.things.forEach(look)
      return
    }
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
function successor(before: Sight, appeared: Clip[]): Sight | undefined {
  for (const clip of appeared) {
    if (!clip.onStage || isThought(clip)) continue
    let found = before.clip.isFigure ? sightOf(clip) : new Sight(clip)
    if (!found.isLike(before)) continue
    // It may be put together from several clips.
    for (let whole = found; whole.isLike(before); whole = new Sight(whole.clip.holder as Clip)) found = whole
    return found
  }
}
/** It comes to where it is shown now; if it looks otherwise there, it is what somebody has just got into his hands. */
export function handOver(before: Sight, { appeared, gets }: Changes): void {
  const now = successor(before, appeared)
  if (now) now.clip.comeFrom(before)
  else if (!before.clip.isFigure) for (const thing of gets) if (thing instanceof Clip) thing.comeFrom(before)
}
