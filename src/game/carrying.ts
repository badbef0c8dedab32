// What the player carries: a picture that follows the finger until it is where it belongs.
import type { Clip } from '../engine/clip.ts'
import type { Task } from '../levels/plan.ts'
import type { Pointer } from './page.ts'

/** A second tap so soon and so near was meant to be one with the first. */
const [soon, near] = [8, 30]

export class Carrying {
  task?: Task
  dragObject?: Clip
  private targetObject?: Clip
  private ticks = 0
  private taken = { x: 0, y: 0 }

  attachDragObject(task: Task, copy: Clip, source: Clip | undefined, pointer: Pointer): void {
    this.task = task
    this.dragObject = copy
    this.targetObject = source
    this.ticks = 0
    this.taken = pointer
    copy.visible = true
    copy.deaf = true
    source?.goto(source.frame + 1)
    this.move(pointer)
  }
  move({ x, y }: Pointer): void {
    if (!this.dragObject) return
    this.dragObject.x = x
    this.dragObject.y = y
  }
  tick(): void {
    this.ticks++
  }
  /** Whether this press still belongs to the tap that took it. */
  again({ x, y }: Pointer): boolean {
    return this.ticks < soon && Math.hypot(x - this.taken.x, y - this.taken.y) < near
  }

  removeDragObject(): void {
    if (!this.dragObject) return
    this.dragObject.x = -300
    this.dragObject.visible = false
    this.dragObject = this.targetObject = this.task = undefined
  }
  /** A thing goes back to its place; somebody who is carried has none to go back to. */
  putBack(): void {
    if (!this.targetObject) return
    this.targetObject.goto(this.targetObject.frame - 1)
    this.removeDragObject()
  }
}
