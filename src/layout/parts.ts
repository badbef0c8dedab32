// Parts: small clips that hold one or more pictures.
import type { Place } from '../engine/place.ts'

/** A picture, painted art, or other things, at a place. Lists of things run from the lowest to the highest. */
export type Thing = Place & { id?: string; art?: string; things?: Thing[]; opacity?: number }

export type Part = {
  /** What it shows on every frame, the lowest first. */
  shows?: PartThing[]
  /** For parts whose frames differ: what each of them shows. A frame that is left out is empty. */
  poses?: Record<number, PartThing[]>
  /** Moves the content steadily from place to place; each is reached on its frame. */
  moves?: Record<number, Place>
  /** The number of frames, if it isn't 1. */
  frames?: number
}
/** A picture, another part by its name, or art that is painted for this part only. */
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

/** The same on every frame; the lowest first. */
export const still = (...shows: PartThing[]) => ({ shows }) satisfies Part
type Drawings = Record<number, PartThing | PartThing[]>
/** Frames to choose from. */
export const posed = (frames: number, drawings: Drawings): Part => ({
  frames,
  poses: Object.fromEntries(Object.entries(drawings).map(([frame, things]) => [frame, [things].flat()])),
})
/** Plays: each drawing stays until the frame of the next one. */
export function playing(frames: number, drawings: Drawings): Part {
  let now: PartThing | PartThing[] = []
  return posed(frames, Object.fromEntries(Array.from({ length: frames }, (_, frame) => [frame, (now = drawings[frame] ?? now)])))
}
