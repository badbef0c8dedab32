// The sounds of Pomsy's states: each state ends the sounds of the moods before it.
import type { State } from '../../animation/states.ts'
import { moodSounds } from '../../sound-names.ts'

type MoodSound = (typeof moodSounds)[number]

/** A state that ends all of them except this one. */
export const quiet = (show?: string, more: State = {}, keeps?: MoodSound): State => ({
  show,
  stops: moodSounds.filter((sound) => sound !== keeps),
  ...more,
})
/** The state of a mood with a sound. */
export const aloud = (keeps: MoodSound, show?: string, more: State = {}): State => quiet(show, more, keeps)
/** A state that ends no sounds. */
export const plain = (show?: string, more: State = {}): State => ({ show, ...more })
