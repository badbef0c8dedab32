// Dabbo has run into the jungle: after a moment Pomsy runs after him, and the level is over.
import type { Clips } from '../../../animation/clips.ts'
import { once, turns } from '../../../animation/counted-loops.ts'
import { mood } from '../moods.ts'

export const runOff: Clips = {
  Babystnd34onlytensecopy: () => ({
    ...mood('onlyTense'),
    scripts: turns(2, 'tenseCount', 24, (_, story) => story.currentBaby?.goto('runpomsy')),
  }),
  Babystnd34run: {
    labels: { end: 54 },
    scripts: once(54, (_, story) => {
      story.levelup = true
    }),
    layers: [
      {
        show: 'Babyrun',
        mode: 'inStep',
        frame: 0,
        x: -3.9,
        y: 19,
        middle: [-0.1, -0.4],
        on: [0, 53],
        keys: {
          17: { x: -376.4, y: 25.1, scale: 0.92, frame: 0 },
          // Past the bushes, and then away over the meadow.
          42: { x: -847, y: 65, scale: 0.77, frame: 9 },
          53: { x: -1043.9, y: -122.8, scale: 0.7, frame: 7 },
        },
      },
    ],
  },
}
