// The bear stomps in from outside the stage, cross already.
import type { Clips } from '../../animation/clips.ts'
import { atLast, once } from '../../animation/counted-loops.ts'
import { type Pose, play } from '../../animation/rig.ts'
import { going, inPace, type Walk, walking } from '../../animation/walk.ts'
import { bear, legs, shadow, trunk } from './figure.ts'

/** Where he stands in the end, and the frames on which he appears and stops. */
const here = { x: -2.6, y: 5.9 }
const [comes, stands, end] = [30, 85, 99]
const walk: Walk = { from: { x: -392.6, y: -44.1, scale: 0.9 }, to: here, frames: stands - comes, halts: 8, stride: 20, air: 0.5 }

/** Down on each front paw with all his weight. */
const up: Pose = { back: { turn: -2.5, y: -5 }, head: { turn: -4, y: -2 }, wag: -10 }
const down: Pose = { back: { turn: 2, y: 3 }, head: { turn: 5, y: 4 }, wag: 8 }

const walks = () => play(walking(bear({ eyes: 'beareyesangry' }), legs, walk), trunk, inPace(legs, walk, [up, down, up, down]))

export const arrival: Clips = {
  Bear_walkin: walks,
  /** A few steps on the spot. */
  Bear_walk: () => ({
    ...walks(),
    frames: 28,
    scripts: once(27, (_, story) => {
      story.playSound('BhaluSound')
      story.currentBaby?.goto('bhalutense')
      story.ask('bhalu', 'angry')
    }),
  }),
  Bear_in: {
    frames: end + 1,
    layers: [
      {
        show: { layers: [{ show: 'Bear_walkin' }, shadow] },
        on: [comes, stands - 1],
        keys: Object.fromEntries(Object.entries(going(walk)).map(([frame, key]) => [comes + Number(frame), key])),
      },
      { show: { layers: [{ show: 'Bear_tensewatch' }, shadow] }, ...here, on: [stands, end] },
    ],
    scripts: {
      1: (_, story) => story.find('growl')?.playFrom(1),
      30: (_, story) => story.playSound('BhaluSound'),
      99: atLast((_, story) => {
        story.playSound('BhaluSound')
        story.ask('monkey3', 'scare')
        story.ask('bhalu', 'angry')
      }),
    },
  },
}
