import type { Figure } from './rig.ts'

/** A figure with things between its parts: each lies right under the part that is named. */
export const between = (figure: Figure, things: Record<string, Figure>): Figure =>
  Object.fromEntries(
    Object.entries(figure).flatMap(([name, part]) => [[name, part] as const, ...Object.entries(things[name] ?? {})]),
  )
