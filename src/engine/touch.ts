// What lies under a point, by what is really drawn there.
import { Drawn, Picture } from './graphics.ts'
import type { Node } from './node.ts'
import { contains } from './outline.ts'
import { inward } from './place.ts'

/** Tells how opaque a picture is at a point of its own, from 0 to 1. */
export type Opacity = (id: string, x: number, y: number) => number

/** Anything fainter is as good as nothing. */
const faintest = 1 / 255
const anything = () => true

export class Touch {
  constructor(private readonly opacity: Opacity) {}

  /** Whether a thing draws something at this point of the stage. It may be hidden or deaf, for it is asked by name. */
  over(thing: Node | undefined, x: number, y: number): boolean {
    if (!thing?.onStage) return false
    const own = thing.toLocal(x, y)
    return this.draws(thing, own.x, own.y, 1)
  }

  /** The topmost thing at this point that takes taps and is wanted: the deepest one, or the one that is tapped as a whole. */
  find(thing: Node, x: number, y: number, wanted: (thing: Node) => boolean = anything, strength = 1): Node | undefined {
    if (!thing.shown || !thing.visible || thing.deaf) return undefined
    const own = inward(thing.matrix, x, y)
    const alpha = strength * thing.alpha
    if (thing.whole || !thing.things.length) return this.draws(thing, own.x, own.y, alpha) && wanted(thing) ? thing : undefined
    for (let i = 0; i < thing.things.length; i++) {
      const inner = thing.things[i]
      const found = inner && !masked(thing, i, own.x, own.y) && this.find(inner, own.x, own.y, wanted, alpha)
      if (found) return found
    }
    return undefined
  }

  /** Whether something of the thing is seen at a point of its own. */
  private draws(thing: Node, x: number, y: number, strength: number): boolean {
    if (thing.area) return this.draws(thing.area, x, y, strength)
    if (thing instanceof Picture) {
      return x >= 0 && y >= 0 && x < thing.width && y < thing.height && this.opacity(thing.id, x, y) * strength > faintest
    }
    if (thing instanceof Drawn) {
      return thing.forms.some(
        ({ loops, alpha, box: [left, top, right, bottom] }) =>
          alpha * strength > faintest && x >= left && x <= right && y >= top && y <= bottom && contains(loops, x, y),
      )
    }
    return thing.things.some((inner, i) => {
      if (!inner?.shown || !inner.visible || masked(thing, i, x, y)) return false
      const own = inward(inner.matrix, x, y)
      return this.draws(inner, own.x, own.y, strength * inner.alpha)
    })
  }
}

/** Whether what a thing holds is cut away at a point of the thing. */
function masked(thing: Node, i: number, x: number, y: number): boolean {
  const hole = thing.hole(i)
  if (!hole) return false
  const own = inward(hole.matrix, x, y)
  return !contains(hole.forms[0].loops, own.x, own.y)
}
