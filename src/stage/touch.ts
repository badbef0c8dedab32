// What lies under a point, by what is really drawn there.
import { Clip } from './clip.ts'
import { Drawn, Picture } from './leaves.ts'
import { Group, type Node } from './node.ts'
import { contains } from './outline.ts'
import { inward } from './place.ts'

/** Tells how opaque a picture is at a point of its own, from 0 to 1. */
export type Opacity = (id: string, x: number, y: number) => number

/** Anything fainter is as good as nothing. */
const faintest = 1 / 255

export class Touch {
  constructor(private readonly opacity: Opacity) {}

  /** Whether something of the thing is drawn at this point of its own; it may be hidden or deaf, for it is asked by name. */
  hits(thing: Node | undefined, x: number, y: number): boolean {
    return !!thing?.shown && this.draws(thing, x, y, 1)
  }
  /** The same for a point of the stage. */
  over(thing: Node | undefined, x: number, y: number): boolean {
    if (!thing?.shown) return false
    const own = thing.toLocal(x, y)
    return this.draws(thing, own.x, own.y, 1)
  }

  private draws(thing: Node, x: number, y: number, strength: number): boolean {
    if (thing.area) return this.draws(thing.area, x, y, strength)
    if (thing instanceof Picture) {
      return x >= 0 && y >= 0 && x < thing.width && y < thing.height && this.opacity(thing.id, x, y) * strength > faintest
    }
    if (thing instanceof Drawn) {
      return thing.forms.some(
        ({ loops, strength: own, box: [l, t, r, b] }) =>
          own * strength > faintest && x >= l && x <= r && y >= t && y <= b && contains(loops, x, y),
      )
    }
    return this.inside(thing).some((inner, i) => {
      if (!inner?.shown || !inner.visible || this.masked(thing, i, x, y)) return false
      const own = inward(inner.matrix, x, y)
      return this.draws(inner, own.x, own.y, strength * inner.alpha)
    })
  }

  /** The topmost thing at this point that takes taps and is wanted: the deepest one, or the one that is tapped as a whole. */
  find(thing: Node, x: number, y: number, wanted: (thing: Node) => boolean = () => true, strength = 1): Node | undefined {
    if (!thing.shown || !thing.visible || thing.deaf) return undefined
    const at = inward(thing.matrix, x, y)
    const own = strength * thing.alpha
    if (thing.whole || thing instanceof Picture || thing instanceof Drawn) {
      return this.draws(thing, at.x, at.y, own) && wanted(thing) ? thing : undefined
    }
    const things = this.inside(thing)
    for (let i = 0; i < things.length; i++) {
      const inner = things[i]
      const found = inner && !this.masked(thing, i, at.x, at.y) && this.find(inner, at.x, at.y, wanted, own)
      if (found) return found
    }
    return undefined
  }

  /** What it holds, from the top down. */
  private inside(thing: Node): (Node | undefined)[] {
    if (thing instanceof Clip) return thing.things
    return thing instanceof Group ? [...thing.things].reverse() : []
  }
  private masked(thing: Node, i: number, x: number, y: number): boolean {
    const hole = thing instanceof Clip ? thing.tracks[i].mask?.at(thing.frame) : undefined
    if (!hole) return false
    const at = inward(hole.matrix, x, y)
    return !contains(hole.forms[0].loops, at.x, at.y)
  }
}
