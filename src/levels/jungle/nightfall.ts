// It gets dark for a moment while one picture follows the other: they have ridden out of the jungle, and are on the road.
import type { Definition } from '../../engine/definition.ts'

/** The elephant sets out, and is gone. */
const [waits, goes, gone, light] = [1, 2, 86, 102]

export const nightfall: Definition = {
  scripts: {
    [waits]: (clip, story) => story.find('mogli')?.label === 'go' || clip.playFrom(0),
    [light]: (clip) => clip.stop(),
  },
  layers: [
    {
      show: [{ outline: 'M0 0H800V480H0Z', fill: '#0b1233' }],
      alpha: 0,
      on: [goes, light],
      // Its darkest moment lasts a little, for she may set out while nobody looks.
      keys: { [gone - 12]: { alpha: 0 }, [gone - 1]: { alpha: 1 }, [gone + 3]: { alpha: 1 }, [light]: { alpha: 0 } },
    },
  ],
}
