// Sets text in the game's own alphabet. The distance of two letters depends on their forms, so that all gaps look even.
import { flatten } from '../engine/outline.ts'
import { alphabet } from './alphabet.ts'

// All measures are in units of the alphabet, whose capitals are 100 high.
/** The width of a space, in addition to the distance of two letters. */
const space = 36
/** The distance of two straight stems. */
const apart = 37
/** The least distance of two letters. */
const closest = 27
/** Free space beside a letter counts up to this width. */
const deepest = 40
const band = 5
const top = -110
const bands = 32

/** The distance of a letter's line from the left and right edge of its box, for each horizontal band. */
type Profile = { left: number[]; right: number[]; from: number; to: number }
const profiles = new Map<string, Profile>()
function profile(letter: string): Profile {
  const known = profiles.get(letter)
  if (known) return known
  const [width, outline] = alphabet[letter]
  const left = Array.from({ length: bands }, () => Number.POSITIVE_INFINITY)
  const right = [...left]
  for (const loop of flatten(outline)) {
    for (let i = 2; i < loop.length; i += 2) {
      const [ax, ay, bx, by] = loop.slice(i - 2, i + 2)
      const steps = Math.ceil(Math.hypot(bx - ax, by - ay) / band) + 1
      for (let step = 0; step <= steps; step++) {
        const [x, y] = [ax + ((bx - ax) * step) / steps, ay + ((by - ay) * step) / steps]
        const at = Math.round((y - top) / band)
        left[at] = Math.min(left[at], x)
        right[at] = Math.min(right[at], width - x)
      }
    }
  }
  const drawn = left.flatMap((x, at) => (x < Number.POSITIVE_INFINITY ? [at] : []))
  const [from, to] = [drawn[0], drawn[drawn.length - 1]]
  // A dot and the stroke below it count as one.
  for (let at = from; at < to; at++) {
    if (!drawn.includes(at)) [left[at], right[at]] = [left[at - 1], right[at - 1]]
  }
  const made = { left, right, from, to }
  profiles.set(letter, made)
  return made
}

const gaps = new Map<string, number>()
/** The distance between the boxes of two letters. */
function gap(before: string, after: string): number {
  const known = gaps.get(before + after)
  if (known !== undefined) return known
  const [a, b] = [profile(before), profile(after)]
  const [from, to] = [Math.max(a.from, b.from), Math.min(a.to, b.to)]
  let [air, nearest] = [0, deepest]
  for (let at = from; at <= to; at++) air += Math.min(deepest, a.right[at] + b.left[at]) / (to - from + 1)
  for (let at = a.from; at <= a.to; at++) {
    for (let near = -4; near <= 4; near++) {
      const other = b.left[at + near]
      if (other !== undefined) nearest = Math.min(nearest, a.right[at] + other)
    }
  }
  const made = Math.max(closest - nearest, apart - (from > to ? deepest / 2 : air) * 0.8)
  gaps.set(before + after, made)
  return made
}

const axes: Record<string, string> = { M: 'xy', L: 'xy', H: 'x', V: 'y', C: 'xyxyxy', A: '.....xy', Z: '' }
const moved = (outline: string, dx: number, dy: number): string =>
  outline.replace(/([A-Z])([^A-Z]*)/g, (_, command: string, numbers: string) => {
    let i = 0
    const by = () => ({ x: dx, y: dy })[axes[command][i++ % axes[command].length]] ?? 0
    return command + numbers.replace(/-?[\d.]+/g, (number) => String(+(Number(number) + by()).toFixed(1)))
  })

/** A line of text that begins at x, y: its width, and the middle lines of its letters. */
export function row(text: string, x = 0, y = 0): { width: number; outline: string } {
  let [width, outline, before, between] = [0, '', '', 0]
  for (const letter of text) {
    if (letter === ' ') {
      between = space
      continue
    }
    if (!alphabet[letter]) throw new Error(`"${text}" needs the letter ${letter}: draw it in src/layout/alphabet.ts`)
    const near = before ? gap(before, letter) : 0
    // Words keep at least the distance of two straight stems.
    width += between ? Math.max(apart, near) + between : near
    outline += moved(alphabet[letter][1], x + width, y)
    width += alphabet[letter][0]
    ;[before, between] = [letter, 0]
  }
  return { width, outline }
}
