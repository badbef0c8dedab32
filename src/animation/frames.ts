// Frames of a clip: when something is there, how it plays, and what happens on them in turn.
import type { Definition, Frames, Key } from '../engine/definition.ts'

/** It is there on each of these stretches, and gone in between. */
export const during = (...stretches: [from: number, to: number][]): Frames => stretches

/** From here on a part runs through its own frames, round and round or to the last one, or rests on a frame. */
export const runs = (frame = 0): Key => ({ mode: 'inStep', frame })
export const runsOnce = (frame = 0): Key => ({ mode: 'inStepOnce', frame })
export const rests = (frame = 0): Key => ({ mode: 'still', frame })

/** What has been there is gone little by little. */
export const fades = (from: number, to: number): Record<number, Key> => ({ [from]: { alpha: 1 }, [to]: { alpha: 0 } })

/** So many frames, each so far after the one before. */
export const beats = (first: number, apart: number, count: number): number[] =>
  Array.from({ length: count }, (_, i) => Math.round(first + apart * i))

/** On each of these frames the next thing, and after the last one the first again. */
export const inTurn = <Thing>(frames: number[], ...things: Thing[]): Record<number, Thing> =>
  Object.fromEntries(frames.map((frame, i) => [frame, things[i % things.length]]))

/** What each of several does, told for one after the other, on the frames of one clip. */
export const each = <One, Thing>(
  all: readonly One[],
  tell: (one: One, i: number) => Record<number, Thing>,
): Record<number, Thing> => Object.assign({}, ...all.map(tell))

/** A table by frame, with each thing in it told in full. */
export const byFrame = <One, Thing>(table: Record<number, One>, tell: (one: One) => Thing): Record<number, Thing> =>
  Object.fromEntries(Object.entries(table).map(([frame, one]) => [frame, tell(one)]))

/** What changes from frame to frame at once, instead of moving there. */
export const jumping = <At extends object>(keys: Record<number, At>): Record<number, At & { jump: true }> =>
  byFrame(keys, (key) => ({ ...key, jump: true }))

/** One part with several drawings to choose from: each frame shows another one. */
export const drawings = (...parts: string[]): Definition => ({
  frames: parts.length,
  layers: parts.map((show, on) => ({ show, on })),
})
