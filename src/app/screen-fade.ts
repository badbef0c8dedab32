// From one screen to the next: the new one gets ready under a picture of the old one, which then fades out.
import type { Clip } from '../engine/clip.ts'
import type { Node } from '../engine/node.ts'

export class ScreenFade {
  private screen?: Clip
  private unready: Node[] = []
  private cover?: HTMLCanvasElement

  constructor(private readonly canvas: HTMLCanvasElement) {}

  /** Call it before each painting. If the screen is another one, lays a copy of the old one over the canvas. */
  begins(screen?: Clip): boolean {
    const old = this.screen
    this.screen = screen
    if (!old || !screen || old === screen) return false
    this.unready = screen.things.filter((thing) => thing?.shown && thing.visible) as Node[]
    // If the old one was never seen, the one before it still lies there.
    this.cover ??= this.copy()
    return true
  }
  private copy(): HTMLCanvasElement {
    const { width, height } = this.canvas
    const copy = Object.assign(document.createElement('canvas'), { width, height })
    copy.getContext('2d')?.drawImage(this.canvas, 0, 0)
    this.canvas.after(copy)
    return copy
  }
  /** What the new screen shows and wasn't rehearsed yet, the lowest first. */
  readonly next = (): Node | undefined => this.unready.pop()

  /** Call it after each painting. */
  ends(): void {
    const { cover } = this
    if (!cover) return
    this.cover = undefined
    cover.animate({ opacity: [1, 0] }, { duration: 200, fill: 'forwards' }).onfinish = () => {
      cover.remove()
      // Safari frees the memory of a canvas only if its size is 0.
      cover.width = 0
    }
  }
}
