// Sounds that belong to some frames of a clip.
import type { Layer } from '../stage/definition.ts'
import type { Handle, Sound } from '../story.ts'

/** It is heard again and again on these frames, and no longer; who starts the same sound meanwhile goes on hearing his own. */
export const heard = (handle: Handle, sound: Sound, on: [from: number, to: number]): Layer => ({
  show: {
    scripts: {
      0(clip, story) {
        clip.stop()
        story.loop(handle, sound, clip)
      },
    },
    layers: [],
  },
  on,
})
