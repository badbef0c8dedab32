// An open mouth with tongue and teeth, as Pomsy and her parents have it.
import { type Art, fill, oval, type Point, smooth, soft, stroke, together, within } from './brush.ts'
import { palette } from './palette.ts'

/** The centre of an oval, and half its width and height. */
type Tongue = [x: number, y: number, rx: number, ry: number]
type Mouth = {
  line: string
  width: number
  /** The colour of the lips, if they are painted. */
  lips?: string
  /** How far the highlight of the tongue is from its middle, to the left. */
  shine?: number
}
/** Returns a function that paints mouths of any shape for the same person. */
export const openMouth =
  ({ line, width, lips, shine = 2 }: Mouth) =>
  (outline: Point[], tongue: Tongue, teeth?: Point[]): Art => {
    const [x, y, rx, ry] = tongue
    const d = smooth(outline)
    return together(
      lips ? stroke(d, lips, 4.6, 0.9) : '',
      fill(d, palette.mouth),
      within(
        d,
        fill(oval(...tongue), palette.tongue),
        soft(oval(x - shine, y - ry * 0.5, rx * 0.5, 2), '#ffc2b8', 1, 0.7),
        teeth ? fill(smooth(teeth), '#fffdf6') : '',
      ),
      stroke(d, line, width),
    )
  }
