// It gets dark for a moment while one picture follows the other: when they have ridden away, and when the road begins anew.
import type { Definition } from '../../stage/definition.ts'

/** So long the elephant walks out of the jungle, and so long along the road. */
const [leaves, road] = [84, 170]
const [waits, goes] = [1, 2]
/** Its darkest moment lasts a little, for she may set out while nobody looks. */
const dark = (at: number) => ({
  [at - 12]: { alpha: 0 },
  [at - 1]: { alpha: 1 },
  [at + 3]: { alpha: 1 },
  [at + 16]: { alpha: 0 },
})
const [first, again] = [goes + leaves, goes + leaves + road]

export const pageTurn: Definition = {
  frames: again + 17,
  scripts: {
    [waits]: (clip, story) => story.find('mogli')?.label === 'go' || clip.playFrom(0),
    [again + 16]: (clip) => clip.playFrom(first + 16),
  },
  layers: [
    {
      show: [{ outline: 'M0 0H800V480H0Z', fill: '#0b1233' }],
      alpha: 0,
      on: [goes, again + 16],
      keys: { ...dark(first), ...dark(again) },
    },
  ],
}
