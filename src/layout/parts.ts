// Parts: the small clips through which the game shows pictures, under the names that they have there.
import type { Place } from '../engine/place.ts'

/** A picture, painted art, or other things, at a place. Lists of things run from the lowest to the highest. */
export type Thing = Place & { id?: string; art?: string; things?: Thing[]; opacity?: number }

export type Part = {
  /** What it shows on every frame, lowest first. */
  shows?: PartThing[]
  /** A part whose frames differ: what each of them shows; a frame left out is empty. */
  poses?: Record<number, PartThing[]>
  /** Moves what it shows: evenly from place to place, each reached on its frame. */
  moves?: Record<number, Place>
  /** How many frames it has, when more than one. */
  frames?: number
}
/** A picture, another part by its name, or art that is painted on the spot. */
export type PartThing = Place & { id?: string; part?: string; art?: string }
export type Parts = Record<string, Part>

export const at = (id: string, x: number, y: number, scale: Place['scale'] = 1, more: Place = {}): PartThing => ({
  id,
  x,
  y,
  scale,
  ...more,
})
export const part = (name: string, place: Place = {}): PartThing => ({ part: name, ...place })

/** Looks the same on every frame; lowest first. */
export const still = (...shows: PartThing[]) => ({ shows }) satisfies Part
type Drawings = Record<number, PartThing | PartThing[]>
/** Frames to choose from: whoever holds the part freezes it on one of them. */
export const posed = (frames: number, drawings: Drawings): Part => ({
  frames,
  poses: Object.fromEntries(Object.entries(drawings).map(([frame, things]) => [frame, [things].flat()])),
})
/** Plays: each drawing stays from its own frame until the next one's. */
export function playing(frames: number, drawings: Drawings): Part {
  let now: PartThing | PartThing[] = []
  return posed(frames, Object.fromEntries(Array.from({ length: frames }, (_, frame) => [frame, (now = drawings[frame] ?? now)])))
}
