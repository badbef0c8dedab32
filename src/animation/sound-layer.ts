// Sounds that belong to some frames of a clip.
import type { Frames, Layer } from '../engine/definition.ts'
import type { Handle, Sound } from '../story.ts'

/**
 * It is heard on these frames, and no longer; who starts the same sound meanwhile goes on hearing his own. Also where a picture
 * rests on one of the frames.
 */
export const soundLayer = (handle: Handle, sound: Sound, on: Frames, how: 'loop' | 'once' = 'loop'): Layer => ({
  show: {
    scripts: {
      0(clip, story) {
        clip.stop()
        story[how](handle, sound, clip)
      },
    },
    layers: [],
  },
  on,
})
