// Sizes the stage to the window.
import { type Filled, fill, isUpright, type Way } from './fit-window.ts'

/** When a phone is turned, its window has its new size only a moment after the event, and on some phones even later. */
const settling = [100, 1000]

export class CanvasSize {
  /** Pixels of the canvas for a unit of the stage. */
  scale: Filled['scale'] = [1, 1]
  /** The page asks to be turned, and the stage can't be seen. */
  upright = false
  private way?: Way
  /** The resolution of the canvas, as a share of that of the screen. */
  private share = 1

  constructor(
    private readonly canvas: HTMLCanvasElement,
    private readonly resized: (upright: boolean) => void,
  ) {}

  /** From now on the stage fills the window in this way. */
  makeResponsive(way: Way): void {
    if (!this.way) addEventListener('resize', this.soon)
    this.way = way
    this.soon()
  }
  private readonly soon = (): void => {
    // At once: the stage would be cut off.
    if (isUpright(innerWidth, innerHeight)) document.body.classList.add('upright')
    for (const wait of settling) setTimeout(() => this.resize(), wait)
  }
  private resize(): void {
    this.lay()
    this.upright = isUpright(innerWidth, innerHeight)
    document.body.classList.toggle('upright', this.upright)
    this.resized(this.upright)
  }
  /** Fewer pixels, for a device that paints too slowly, but at least one for a unit of the stage. */
  coarsen(): void {
    const finer = Math.min(...this.scale)
    if (finer <= 1) return
    this.share *= Math.max(0.75, 1 / finer)
    this.lay()
  }
  /** As fine as the screen is, again. Tells whether that has cleared the canvas. */
  refine(): boolean {
    if (this.share === 1) return false
    this.share = 1
    this.lay()
    return true
  }
  private lay(): void {
    const { shown, dots, scale } = fill(this.way!, innerWidth, innerHeight, (devicePixelRatio || 1) * this.share)
    const box = this.canvas.parentElement!
    box.style.width = `${shown[0]}px`
    box.style.height = `${shown[1]}px`
    this.scale = scale
    // Setting the size clears the canvas, even if it doesn't change.
    if (this.canvas.width !== dots[0]) this.canvas.width = dots[0]
    if (this.canvas.height !== dots[1]) this.canvas.height = dots[1]
  }
}
