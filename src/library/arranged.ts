// What the painting programs have put together, for the game: they list things from the lowest up, layers run from the top down.
import type { PartThing } from '../../art/kit/library.ts'
import type { Layer } from '../stage/definition.ts'

export const layers = (...things: (PartThing | PartThing[])[]): Layer[] =>
  things
    .flat()
    .map(({ id, part, art: _, ...place }): Layer => ({ show: (id ?? part)!, ...place }))
    .reverse()
