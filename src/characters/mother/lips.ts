// The talking mouths of Pomsy's mother, calm and in the cold.
import { layers } from '../../animation/assemble.ts'
import type { Clips } from '../../animation/clips.ts'
import { byFrame, during } from '../../animation/frames.ts'
import { chattering } from '../../layout/mother.ts'

/** By frame: the drawing of her mouth. */
const showing = (told: Record<number, number>) => byFrame(told, (frame) => ({ frame }))

export const lips: Clips = {
  lipsing: {
    frames: 45,
    layers: [
      {
        show: 'mouthmcopy',
        frame: 0,
        keys: showing({ 4: 2, 7: 5, 10: 0, 14: 2, 17: 0, 23: 2, 26: 5, 29: 0, 33: 2, 36: 5, 39: 0 }),
      },
    ],
  },
  lipsingcopy3: {
    frames: 30,
    layers: [
      { show: 'mouthmcopy', frame: 6, on: during([0, 15], [20, 29]), keys: showing({ 4: 5, 8: 6, 12: 5, 20: 5, 24: 6 }) },
      { ...layers(chattering)[0], on: [16, 19] },
    ],
  },
}
