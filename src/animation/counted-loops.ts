// Loops that count their turns and then hand the story on.
import type { Script } from '../engine/definition.ts'
import type { Memory } from '../story.ts'

export type Counter = { [Name in keyof Memory]: Memory[Name] extends number ? Name : never }[keyof Memory]

/** Another turn has begun. */
export const count =
  (counter: Counter): Script =>
  (_, story) => {
    story[counter]++
  }

/** At the end of a turn: once more from a frame or label, or, after so many turns, on with the story. The count begins anew. */
export const after =
  (turns: number, counter: Counter, then: Script, again: number | string = 0): Script =>
  (clip, story) => {
    if (story[counter] < turns) return clip.playFrom(again)
    story[counter] = 0
    then(clip, story)
  }

/** The last frame of a clip that plays once: it rests there, and the story goes on. */
export const atLast =
  (then: Script): Script =>
  (clip, story) => {
    clip.stop()
    then(clip, story)
  }

/** The scripts of a clip that plays once, up to its last frame, before the story goes on. */
export const once = (last: number, then: Script): Record<number, Script> => ({ [last]: atLast(then) })

/** The same of one that plays so many turns. */
export const turns = (times: number, counter: Counter, last: number, then: Script): Record<number, Script> => ({
  0: count(counter),
  [last]: after(times, counter, atLast(then)),
})
