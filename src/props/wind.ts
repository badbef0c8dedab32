// A gust of wind: white streaks fly over the camp, and Pomsy stops combing the puppy and shivers.
import type { Clips } from '../animation/clips.ts'
import type { Drawing } from '../engine/definition.ts'
import { degree } from '../engine/place.ts'

type Burst = {
  /** The number of streaks of each strength. */
  streaks: [strength: number, count: number][]
  /** The box that they fill, relative to where the wind comes from. */
  reach: [left: number, top: number, right: number, bottom: number]
  /** The range of their directions, in degrees clockwise from the right. */
  fan: [from: number, to: number]
}
/** A ring that widens into a fan, to the left and down over the whole stage. */
const bursts: Burst[] = [
  {
    streaks: [
      [0.502, 8],
      [0.2, 16],
      [0.102, 7],
    ],
    reach: [-69, -80, 77, 63],
    fan: [0, 348],
  },
  {
    streaks: [
      [0.502, 4],
      [0.2, 15],
      [0.102, 5],
    ],
    reach: [-199, -118, 68, 132],
    fan: [62, 262],
  },
  {
    streaks: [
      [0.502, 3],
      [0.2, 13],
      [0.102, 5],
    ],
    reach: [-287, -162, 62, 205],
    fan: [74, 245],
  },
  {
    streaks: [
      [0.2, 17],
      [0.102, 10],
    ],
    reach: [-351, -177, 32, 256],
    fan: [85, 225],
  },
  {
    streaks: [
      [0.502, 2],
      [0.2, 9],
      [0.149, 24],
      [0.102, 4],
    ],
    reach: [-737, -235, 36, 401],
    fan: [92, 212],
  },
]

/** Spreads streaks evenly, however many there are: the next one always falls into a gap. */
const spread = (i: number, step: number) => (i * step + 0.5) % 1
/** The head of a streak on a frame. From frame to frame each of them flies on. */
function head(frame: number, i: number): [x: number, y: number] {
  const {
    reach: [left, top, right, bottom],
    fan: [from, to],
  } = bursts[frame]
  const turn = (from + (to - from) * spread(i, 0.618)) * degree
  const [x, y] = [Math.cos(turn), Math.sin(turn)]
  const far = Math.min((x > 0 ? right : left) / x, (y > 0 ? bottom : top) / y) * (1 - 0.45 * spread(i, 0.755))
  return [x * far, y * far]
}
/** Slender and a little bent, with pointed ends: from where its head was a frame ago. */
function streak(frame: number, i: number): string {
  const [x, y] = head(frame, i)
  const [fromX, fromY] = frame ? head(frame - 1, i) : [x * 0.45, y * 0.45]
  const width = Math.min(0.03, 4.5 / Math.hypot(x - fromX, y - fromY))
  const middle = (bend: number) => [(x + fromX) / 2 + (fromY - y) * bend, (y + fromY) / 2 + (x - fromX) * bend]
  const at = (...numbers: number[]) => numbers.map((number) => number.toFixed(1)).join(' ')
  return `M${at(fromX, fromY)}Q${at(...middle(0.12 + width), x, y)}Q${at(...middle(0.12 - width), fromX, fromY)}Z`
}
function drawn({ streaks }: Burst, frame: number): Drawing {
  let next = 0
  return streaks.map(([strength, count]) => ({
    outline: Array.from({ length: count }, () => streak(frame, next++)).join(''),
    fill: `rgba(255,255,255,${strength})`,
  }))
}

/** On this frame the wind reaches Pomsy: she stops combing the puppy. */
const reachesPomsy = 19
const end = reachesPomsy + 27

export const wind: Clips = {
  wind: () => ({ layers: bursts.map((burst, on) => ({ show: drawn(burst, on), on })) }),
  /** It is heard until Pomsy laughs in her jacket: characters/pomsy/camp/laughter.ts. */
  aair: {
    scripts: {
      0: (clip, story) => {
        clip.stop()
        story.stopSound('airSND')
      },
      1: (clip, story) => story.loop('airSND', 'AirSound', clip),
      [reachesPomsy]: (clip, story) => {
        story.stopSound('combSND')
        story.loop('shiverSND', 'ShiverSound', clip)
        story.ask('comb', 0)
        story.ask('pomsy', 'feelcold')
      },
      [end]: (clip) => clip.stop(),
    },
    layers: [{ show: 'wind', x: -2.4, y: 16.6, turn: -4.9, middle: [0.1, 7.8], on: [1, end], deaf: true }],
  },
}
