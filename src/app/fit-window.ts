// How the stage fills the window.
import { properties } from '../library/manifest.ts'

/** `fit` keeps its shape, `stretch` leaves no margin. */
export type Way = 'fit' | 'stretch'
export type Filled = {
  /** The size in CSS pixels. */
  shown: [width: number, height: number]
  /** The size of the canvas in pixels. */
  dots: [width: number, height: number]
  /** Pixels for a unit of the stage. */
  scale: [x: number, y: number]
}

export function fill(way: Way, width: number, height: number, density = 1): Filled {
  const { width: w, height: h } = properties
  const own = [width / w, height / h]
  const [x, y] = way === 'stretch' ? own : [Math.min(...own), Math.min(...own)]
  // Whole pixels; 800 / 3 * 3 may be a little less than 800.
  const dots = (size: number) => Math.floor(size * density + 1e-6)
  return { shown: [w * x, h * y], dots: [dots(w * x), dots(h * y)], scale: [density * x, density * y] }
}

/** A square window counts as landscape. */
export const isUpright = (width: number, height: number): boolean => height > width
