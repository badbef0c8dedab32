// Reads a level's table of tasks: what a tap begins, where a thing belongs, what comes of it, and where the hand points.
import type { Clip } from '../engine/clip.ts'
import type { Asker, Task } from '../levels/plan.ts'
import { perform } from '../levels/steps.ts'
import { Carrying } from './carrying.ts'
import type { Game } from './game.ts'
import type { Pointer } from './page.ts'
import { reaches, spots } from './reach.ts'
import type { WishBubble } from './wish-bubble.ts'

/** One or several, as a list. */
const list = <Name extends string>(names: Name | Name[] = []): Name[] => [names].flat() as Name[]
const moods = ['watchSND', 'tensedSND', 'sobbingSND', 'laughSND', 'clapSND'] as const

export class Taps {
  readonly carrying = new Carrying()

  constructor(
    private readonly game: Game,
    private readonly tasks: Task[],
    private readonly bubbles: Record<Asker, WishBubble>,
  ) {}

  press(pointer: Pointer): void {
    if (this.carrying.dragObject) this.bring(pointer)
    else this.tap(pointer)
  }

  private tap(pointer: Pointer): void {
    spots(pointer).some(({ x, y }) => this.begin(pointer, x, y))
  }
  /** Begins what can be begun at this point, if anything can. */
  private begin(pointer: Pointer, x: number, y: number): boolean {
    for (const task of this.tasks) {
      if (!this.wished(task) || !this.stands(task)) continue
      const place = list(task.tap).findIndex((name, i) => {
        const source = this.source(task, i)
        if (task.ready !== undefined && source?.frame !== task.ready) return false
        return reaches(this.game.stage.touch, this.game.find(name), x, y)
      })
      if (place < 0) continue
      const copy = task.carry && this.game.find(task.carry)
      if (copy) this.take(task, copy, this.source(task, place), pointer)
      else this.fulfil(task)
      return true
    }
    return false
  }
  private take(task: Task, copy: Clip, source: Clip | undefined, pointer: Pointer): void {
    this.carrying.attachDragObject(task, copy, source, pointer)
    this.game.playSound('ClickSound')
    perform(task.taken, this.game)
    // Another finger may put her down before the next tick.
    this.stopPomsyLoopSounds()
    this.point()
  }
  /** In the player's hand the baby is quiet. */
  stopPomsyLoopSounds(): void {
    if (this.carrying.dragObject?.layer?.name === 'Dbaby') this.game.stopSound(...moods)
  }
  private bring(pointer: Pointer): void {
    const { carrying, game } = this
    carrying.move(pointer)
    const { task } = carrying
    if (!task?.to || carrying.again(pointer) || !this.wished(task)) return
    if (game.stage.touch.over(game.find(task.to), pointer.x, pointer.y)) this.fulfil(task)
  }
  private fulfil(task: Task): void {
    if (task.wish?.who === 'others') this.game.resetPHint()
    else this.game.resetHint()
    if (task.wish?.who === 'start') this.bubbles.start.close()
    const { time } = this.game.stage
    time.putDown = this.carrying.dragObject?.figure
    perform(task.so, this.game)
    time.putDown = undefined
    this.carrying.removeDragObject()
    this.game.level?.wishQueue.checkComplete(task)
  }

  /** Points at the next thing to touch. The others' wish goes before the baby's, and a thing in hand before both. */
  point(): void {
    const { task: carried } = this.carrying
    for (const who of ['baby', 'others'] as const) {
      const shown = this.bubbles[who].shown
      const task = shown ? this.tasks.find(({ wish }) => wish?.who === who && wish.wish === shown) : undefined
      if (!task || task === carried) continue
      perform(task.asked, this.game)
      if (task.hand) this.game.pointAt(list(task.hand)[0])
    }
    if (carried?.hand) this.game.pointAt(list(carried.hand)[1] ?? 'hidden')
  }

  /** Whether somebody wants it now, or nobody needs to say so. */
  private wished({ wish }: Task): boolean {
    return !wish || this.bubbles[wish.who].wants(wish.wish)
  }
  /** Whether everything is as it must be to begin it. */
  private stands({ wish, when, hand }: Task): boolean {
    if (wish && !when) return true
    const [name, state] = when ?? ['hand', list(hand)[0]]
    const thing = this.game.find(name)
    return thing?.frame === state || thing?.label === state
  }
  private source({ from }: Task, place: number): Clip | undefined {
    const name = list(from)[place]
    return name === undefined ? undefined : this.game.find(name)
  }
}
