// What all her wrappers share: entering a state ends the sounds of the moods that she leaves.
import type { State } from '../../animation/states.ts'
import type { Handle } from '../../story.ts'

const moodSounds = ['watchSND', 'tensedSND', 'sobbingSND', 'laughSND', 'clapSND'] as const satisfies Handle[]
type MoodSound = (typeof moodSounds)[number]

/** A state that begins in silence, but for the sound that belongs to it. */
export const quiet = (show?: string, more: State = {}, keeps?: MoodSound): State => ({
  show,
  stops: moodSounds.filter((sound) => sound !== keeps),
  ...more,
})
/** A state of a mood that is heard. */
export const aloud = (keeps: MoodSound, show?: string, more: State = {}): State => quiet(show, more, keeps)
/** A state that leaves all sounds alone. */
export const plain = (show?: string, more: State = {}): State => ({ show, ...more })
