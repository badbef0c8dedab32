import type { Frames } from '../stage/definition.ts'
import type { Figure } from './rig.ts'

/** On some frames of a clip of this length these parts come before all the rest, the first one uppermost. */
export function forward(figure: Figure, parts: string[], [from, to]: [from: number, to: number], frames: number): Figure {
  const others: [number, number][] = [
    [0, from - 1],
    [to + 1, frames - 1],
  ]
  const behind: Frames = others.filter(([first, last]) => first <= last)
  return {
    ...Object.fromEntries(parts.map((part) => [`${part} in front`, { ...figure[part], on: [from, to] }])),
    ...figure,
    ...Object.fromEntries(parts.map((part) => [part, { ...figure[part], on: behind }])),
  }
}
