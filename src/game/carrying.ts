// What the player carries: a picture that follows the finger until it is where it belongs.
import { type Box, boxOf, boxThrough } from '../engine/bounds.ts'
import { Clip } from '../engine/clip.ts'
import { changesDuring, handOver, lookAlike, sightOf } from '../engine/hand-over.ts'
import type { Node } from '../engine/node.ts'
import { Passage } from '../engine/passage.ts'
import { inward, isMirrored, matrix, outward, type Point } from '../engine/place.ts'
import { Sight } from '../engine/sight.ts'
import type { Time } from '../engine/time.ts'
import type { Task } from '../levels/plan.ts'
import type { Pointer } from './page.ts'

/** A second tap within so many ticks, and so close, belongs to the first one. */
const [soon, near] = [8, 30]
/** A held thing is lifted by at least so much, and sways once in so many ticks; small things sway farther. */
const [lowest, swing] = [14, 64]
const swayOf = (large: number): number => Math.min(6, 360 / large)
/** A finger hides everything small, up to so far above the point that it touches. So much of it should be seen beyond that. */
const [small, fingertip, seen] = [100, 36, 50]
/** A finger that takes it up again moves so far until it is in its place above the finger. */
const slips = 60
/** The darkness of its shadow, and the ticks until that is reached. */
const [darkest, darkens] = [0.6, 12]
const [width, height, border] = [800, 480, 10]
const within = (value: number, least: number, most: number): number => Math.max(least, Math.min(most, value))
/** How far a value must be moved to lie between two limits. */
const back = (at: number, least: number, most: number): number => within(at, least, most) - at
/** The layer of the scene in which a thing lies. */
const layerOf = (thing: Node, scene: Node): Node =>
  thing.holder && thing.holder !== scene ? layerOf(thing.holder, scene) : thing

export class Carrying {
  task?: Task
  dragObject?: Clip
  private targetObject?: Clip
  private shade?: Clip
  private ticks = 0
  private taken: Pointer = { x: 0, y: 0, id: 0, kind: 'mouse' }
  private finger: Point = { x: 0, y: 0 }
  /** How far it is from its place above the finger. */
  private aside = this.finger
  /** The point at which the finger holds it, and its box around the finger. */
  private held = this.finger
  private around: Box = [0, 0, 0, 0]
  private lift = lowest
  private turn = 0
  private passages: Passage[] = []

  constructor(private readonly time: Time) {}

  /** Takes it into the hand, from where it was seen. Everything that happens because it is taken must be done in `steps`. */
  attachDragObject(task: Task, copy: Clip, source: Clip | undefined, pointer: Pointer, steps: () => void): void {
    const scene = copy.holder as Clip
    const alike = source ? sightOf(source) : lookAlike(scene, sightOf(copy), pointer)
    this.task = task
    this.dragObject = copy
    this.targetObject = source
    this.shade = scene.find('heldShade')
    this.ticks = 0
    this.taken = this.finger = pointer
    this.aside = { x: 0, y: 0 }
    copy.visible = true
    copy.deaf = true
    source?.goto(source.frame + 1)
    const [lost] = changesDuring(steps, this.time).loses
    const before = alike ?? (lost instanceof Clip ? new Sight(lost) : undefined)
    if (before && isMirrored(sightOf(copy).matrix) !== isMirrored(before.matrix)) copy.scaleX *= -1
    this.turn = 0
    this.hold({ x: 0, y: 0 })
    if (!before) return
    this.hold(this.touched(before))
    sightOf(copy).clip.comeFrom(before, true)
    this.pass(new Passage(copy, layerOf(before.clip, scene), true))
  }
  private pass(...passages: Passage[]): void {
    for (const passage of this.passages) passage.end()
    this.passages = passages
  }
  /** The point where it was touched, converted to the picture in the hand, which may be larger, smaller or turned. */
  private touched(before: Sight): Point {
    const copy = this.dragObject!
    const now = sightOf(copy)
    const { x, y, scale, turn, middle } = now.wayTo(before)
    const [at, { finger }] = [now.clip.toStage(middle.x, middle.y), this]
    const point = outward(matrix({ turn: -turn, scale: 1 / scale }), finger.x - at.x - x, finger.y - at.y - y)
    this.turn = turn
    return copy.toLocal(at.x + point.x, at.y + point.y)
  }
  /** Holds it at this point of its own, a little above the finger. */
  private hold({ x, y }: Point): void {
    const { finger, turn, dragObject } = this
    const copy = dragObject!
    const box = boxOf(copy) ?? [0, 0, 0, 0]
    const { scaleX, scaleY } = copy
    copy.lie([0, 0, scaleX, scaleY, turn, turn, within(x, box[0], box[2]), within(y, box[1], box[3])])
    const [, top, , bottom] = boxThrough(copy.matrix, box)
    const high = bottom - top
    const hidden = this.taken.kind === 'touch' && high < small
    this.lift = Math.max(lowest, hidden ? top + fingertip + Math.min(seen, high) : 0)
    copy.y = -this.lift
    this.around = boxThrough(copy.matrix, box)
    this.held = inward(copy.matrix, 0, 0)
    this.move(finger)
  }

  /** While the finger moves, it follows at once. */
  move(pointer: Point): void {
    const { finger, aside } = this
    const rest = Math.max(0, 1 - Math.hypot(pointer.x - finger.x, pointer.y - finger.y) / slips)
    this.aside = { x: aside.x * rest, y: aside.y * rest }
    this.finger = pointer
    this.follow()
  }
  /** Another press takes it up where it is. If the finger taps elsewhere, it moves there smoothly. */
  come(pointer: Point): void {
    const { dragObject: copy, around } = this
    if (!copy) return
    const [x, y] = [pointer.x - copy.x, pointer.y - copy.y]
    if (within(x, around[0], around[2]) === x && within(y, around[1], around[3]) === y) {
      this.finger = pointer
      this.aside = { x: -x, y: -y }
      return
    }
    const before = sightOf(copy)
    this.aside = { x: 0, y: 0 }
    this.move(pointer)
    before.clip.comeFrom(before, true)
  }
  tick(): void {
    this.ticks++
    if (this.passages.length) this.passages = this.passages.filter((passage) => passage.tick())
    this.follow()
  }
  /** It never leaves the stage, wherever the finger goes. */
  private follow(): void {
    const { dragObject: copy, shade, finger, aside, held, ticks, lift } = this
    if (!copy) return
    const [left, top, right, bottom] = this.around
    const wide = right - left
    const [toX, toY] = [finger.x + aside.x, finger.y + aside.y]
    const x = toX + back(toX + left, border, width - border - wide)
    const y = toY + back(toY + top, border, height - border - (bottom - top))
    const turn = this.turn + swayOf(Math.max(wide, -top)) * Math.sin((2 * Math.PI * ticks) / swing)
    copy.lie([x, y, copy.scaleX, copy.scaleY, turn, turn, held.x, held.y])
    if (!shade) return
    shade.visible = true
    shade.alpha = darkest * Math.min(1, ticks / darkens)
    shade.x = x + (left + right) / 2
    shade.y = y + bottom + lift
    shade.scale = wide / 180
  }
  /** The middle of its picture on the stage. */
  get middle(): Point | undefined {
    const { dragObject: copy, around } = this
    return copy && { x: copy.x + (around[0] + around[2]) / 2, y: copy.y + (around[1] + around[3]) / 2 }
  }
  /** Whether this press still belongs to the tap that took it. */
  again({ x, y }: Pointer): boolean {
    return this.ticks < soon && Math.hypot(x - this.taken.x, y - this.taken.y) < near
  }

  /** Gives it away. Whoever gets it must be changed in `steps`, so that it moves from the hand to him. */
  give(steps: () => void): void {
    const { dragObject, shade = dragObject } = this
    const before = dragObject && sightOf(dragObject)
    const changes = changesDuring(steps, this.time)
    const come = before ? handOver(before, changes).filter(([{ layer }]) => !layer?.worn) : []
    this.pass(...come.map(([thing, ticks]) => new Passage(thing, shade!, false, ticks)))
    this.removeDragObject()
  }
  removeDragObject(): void {
    if (!this.dragObject) return
    this.dragObject.x = -300
    this.dragObject.visible = false
    if (this.shade) this.shade.visible = false
    this.dragObject = this.targetObject = this.task = undefined
  }
  /** Puts a thing back to its place; a character who is carried has none. */
  putBack(): void {
    const { dragObject, targetObject, shade = dragObject } = this
    if (!dragObject || !targetObject) return
    const before = sightOf(dragObject)
    targetObject.goto(targetObject.frame - 1)
    const { clip } = sightOf(targetObject)
    this.pass(new Passage(clip, shade!, false, clip.comeFrom(before)))
    this.removeDragObject()
  }
}
