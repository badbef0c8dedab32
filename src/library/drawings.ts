import type { Definition } from '../stage/definition.ts'

/** One part with several drawings to choose from: each frame shows another one. */
export const drawings = (...parts: string[]): Definition => ({
  frames: parts.length,
  layers: parts.map((show, on) => ({ show, on })),
})
