// What the player carries: a picture that follows the finger until it is where it belongs.
import { boxOf } from '../engine/bounds.ts'
import { Clip } from '../engine/clip.ts'
import { changesDuring, handOver, lookAlike, sightOf } from '../engine/hand-over.ts'
import { isMirrored, type Point } from '../engine/place.ts'
import { Sight } from '../engine/sight.ts'
import type { Time } from '../engine/time.ts'
import type { Task } from '../levels/plan.ts'
import type { Pointer } from './page.ts'

/** A second tap so soon and so near was meant to be one with the first. */
const [soon, near] = [8, 30]
/** What is held is lifted so far out of its place, and sways: so many degrees to each side, in so many ticks. */
const [lift, sway, swing] = [12, 2.4, 70]
/** Its shade below it appears in so many ticks. */
const [darkest, darkens] = [0.6, 5]
const [width, height, border] = [800, 480, 4]
const within = (wish: number, least: number, most: number): number => Math.max(least, Math.min(most, wish))

/** What is held, as large as it is seen then. Its own point hangs there by which it sways: the middle of its top. */
type Shape = { wide: number; high: number; top: Point; own: Point }
function shapeOf(copy: Clip): Shape {
  const [left, top, right, bottom] = boxOf(copy) ?? [0, 0, 0, 0]
  const { scaleX, scaleY } = copy
  const own = { x: (left + right) / 2, y: top }
  return {
    wide: Math.abs(scaleX) * (right - left),
    high: scaleY * (bottom - top),
    top: { x: own.x * scaleX, y: top * scaleY },
    own,
  }
}

export class Carrying {
  task?: Task
  dragObject?: Clip
  private targetObject?: Clip
  private shade?: Clip
  private ticks = 0
  private taken: Point = { x: 0, y: 0 }
  private finger = this.taken
  /** How far from the finger it is held. */
  private hold = this.taken
  private shape: Shape = { wide: 0, high: 0, top: this.taken, own: this.taken }

  constructor(private readonly time: Time) {}

  /** It comes into the hand from where it was seen. All that is done as it is taken belongs to these steps. */
  attachDragObject(task: Task, copy: Clip, source: Clip | undefined, pointer: Pointer, steps: () => void): void {
    const scene = copy.holder as Clip
    const alike = source ? sightOf(source) : lookAlike(scene, sightOf(copy), pointer)
    this.task = task
    this.dragObject = copy
    this.targetObject = source
    this.shade = scene.find('heldShade')
    this.ticks = 0
    this.taken = this.finger = pointer
    copy.visible = true
    copy.deaf = true
    source?.goto(source.frame + 1)
    const [lost] = changesDuring(steps, this.time).loses
    const before = alike ?? (lost instanceof Clip ? new Sight(lost) : undefined)
    if (before && isMirrored(sightOf(copy).matrix) !== isMirrored(before.matrix)) copy.scaleX *= -1
    this.shape = shapeOf(copy)
    this.hold = { x: 0, y: 0 }
    this.follow()
    if (!before) return
    this.hold = this.touched(before)
    this.follow()
    sightOf(copy).clip.comeFrom(before)
  }
  /** Larger or smaller, it is still held where it was touched. */
  private touched(before: Sight): Point {
    const now = sightOf(this.dragObject!)
    const { x, y, scale, middle } = now.wayTo(before)
    const at = now.clip.toStage(middle.x, middle.y)
    const { finger } = this
    return { x: finger.x + (at.x + x - finger.x) / scale - at.x, y: finger.y + (at.y + y - finger.y) / scale - at.y }
  }

  /** A finger that moves has it right there. */
  move(pointer: Point): void {
    this.finger = pointer
    this.follow()
  }
  /** To a finger that taps elsewhere it comes softly. */
  come(pointer: Point): void {
    if (!this.dragObject) return
    const before = sightOf(this.dragObject)
    this.move(pointer)
    before.clip.comeFrom(before)
  }
  tick(): void {
    this.ticks++
    this.follow()
  }
  /** His head stays on the stage, wherever the finger goes. */
  private follow(): void {
    const { dragObject: copy, shade, finger, hold, ticks } = this
    if (!copy) return
    const { wide, high, top, own } = this.shape
    const x = within(finger.x + hold.x + top.x, border + wide / 2, width - border - wide / 2)
    const y = within(finger.y + hold.y + top.y - lift, border, height - border - Math.min(wide, high))
    const turn = sway * Math.sin((2 * Math.PI * ticks) / swing)
    copy.lie([x, y, copy.scaleX, copy.scaleY, turn, turn, own.x, own.y])
    if (!shade) return
    shade.visible = true
    shade.alpha = darkest * Math.min(1, ticks / darkens)
    shade.x = x
    shade.y = y + high + lift
    shade.scale = wide / 180
  }
  /** Whether this press still belongs to the tap that took it. */
  again({ x, y }: Pointer): boolean {
    return this.ticks < soon && Math.hypot(x - this.taken.x, y - this.taken.y) < near
  }

  /** Whoever gets it in these steps has it from the hand. */
  give(steps: () => void): void {
    const before = this.dragObject && sightOf(this.dragObject)
    const changes = changesDuring(steps, this.time)
    if (before) handOver(before, changes)
    this.removeDragObject()
  }
  removeDragObject(): void {
    if (!this.dragObject) return
    this.dragObject.x = -300
    this.dragObject.visible = false
    if (this.shade) this.shade.visible = false
    this.dragObject = this.targetObject = this.task = undefined
  }
  /** A thing goes back to its place; somebody who is carried has none to go back to. */
  putBack(): void {
    if (!this.targetObject) return
    this.targetObject.goto(this.targetObject.frame - 1)
    this.removeDragObject()
  }
}
