// Text on the pages, in the game's own alphabet. It is cached as a picture.
import type { Layer } from '../engine/definition.ts'
import { row } from '../layout/lettering.ts'

export type Writing = {
  /** The y of the first base line, and the distance between lines. */
  y: number
  apart?: number
  /** The height of the capitals, including the thickness of their lines. */
  capitals: number
}

const thick = 15
/** Left-aligned lines, separated by /. */
export function paragraph(text: string, { left, y, apart = 0, capitals }: Writing & { left: number }): Layer {
  const scale = capitals / (100 + thick)
  const outline = text
    .split(' / ')
    .map((words, i) => row(words, thick / 2, (i * apart) / scale - thick / 2).outline)
    .join('')
  return { show: [{ outline, line: '#000000', width: thick }], x: left, y, scale, once: true }
}

const heavy = 20
const wide = 1.16
/** One bold, slanted line, centred. */
export function title(text: string, colour: string, { middle, y, capitals }: Writing & { middle: number }): Layer {
  const scale = capitals / (100 + heavy)
  const { width } = row(text, 0, 0, 9)
  const { outline } = row(text, -width / 2, -heavy / 2, 9)
  return {
    show: [{ outline, line: colour, width: heavy }],
    x: middle,
    y,
    scale: [wide * scale, scale],
    skew: [10, 0],
    once: true,
  }
}
