// Her mouths that talk, calmly and in the cold.
import { chattering } from '../../../art/mother/places.ts'
import type { Clips } from '../../library/clips.ts'
import { during } from '../../library/frames.ts'
import type { Key } from '../../stage/definition.ts'

/** Which drawing of her mouth is there from which frame on. */
const drawings = (told: Record<number, number>): Record<number, Key> =>
  Object.fromEntries(Object.entries(told).map(([from, frame]) => [from, { frame }]))

const { id, part: _, art: __, ...teeth } = chattering
export const lips: Clips = {
  lipsing: {
    frames: 45,
    layers: [
      {
        show: 'mouthmcopy',
        frame: 0,
        keys: drawings({ 4: 2, 7: 5, 10: 0, 14: 2, 17: 0, 23: 2, 26: 5, 29: 0, 33: 2, 36: 5, 39: 0 }),
      },
    ],
  },
  lipsingcopy3: {
    frames: 30,
    layers: [
      {
        show: 'mouthmcopy',
        frame: 6,
        on: during([0, 15], [20, 29]),
        keys: drawings({ 4: 5, 8: 6, 12: 5, 20: 5, 24: 6 }),
      },
      { show: id!, ...teeth, on: [16, 19] },
    ],
  },
}
