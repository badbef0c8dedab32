// The eyes of the small animals.
import { type Art, fill, oval, together } from '../../kit/brush.ts'

export const ink = '#43201c'
export const eye = (x: number, y: number, r: number, iris = '#5b3322'): Art =>
  together(
    fill(oval(x, y, r, r * 1.1), '#2c1a1a'),
    fill(oval(x, y + r * 0.25, r * 0.72, r * 0.7), iris),
    fill(oval(x, y, r * 0.5, r * 0.55), '#21110f'),
    fill(oval(x - r * 0.32, y - r * 0.4, r * 0.33), '#fff'),
    fill(oval(x + r * 0.34, y + r * 0.42, r * 0.17), '#fff', 0.9),
  )
