// A gust of wind: white streaks fly over the camp, and Pomsy stops combing the puppy and shivers.
import type { Clips } from '../animation/clips.ts'
import type { Drawing } from '../engine/definition.ts'
import { degree } from '../engine/place.ts'
import { seededRandom } from '../engine/random.ts'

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

function drawn({ streaks, reach: [left, top, right, bottom], fan: [from, to] }: Burst, frame: number): Drawing {
  const chance = seededRandom(frame + 3)
  const all = streaks.reduce((sum, [, count]) => sum + count, 0)
  const turns = Array.from({ length: all }, (_, i) => from + ((to - from) * (i + 0.5)) / all)
  const path = () => {
    const [turn] = turns.splice(Math.floor(chance() * turns.length), 1)
    const [x, y] = [Math.cos(turn * degree), Math.sin(turn * degree)]
    const edge = Math.min((x > 0 ? right : left) / x, (y > 0 ? bottom : top) / y)
    const end = edge * (1 - 0.5 * chance() ** 2)
    const start = end - Math.min(end * 0.55, 60 + 150 * chance())
    const wide = 1.2 + (end - start) * (0.015 + 0.025 * chance())
    const at = (far: number, aside: number) => `${(x * far - y * aside).toFixed(1)} ${(y * far + x * aside).toFixed(1)}`
    // All of them curl in the same direction.
    const curl = (end - start) * (0.16 + 0.12 * chance())
    const back = (outer: number) =>
      `${at(start + (end - start) * 0.75, curl + outer)} ${at(start + (end - start) * 0.3, curl + outer)}`
    const out = `${at(start + (end - start) * 0.3, curl - wide)} ${at(start + (end - start) * 0.75, curl - wide)}`
    return `M${at(start, -curl)}C${out} ${at(end, 0)}C${back(wide)} ${at(start, -curl)}Z`
  }
  return streaks.map(([strength, count]) => ({
    outline: Array.from({ length: count }, path).join(''),
    fill: `rgba(255,255,255,${strength})`,
  }))
}

/** On this frame the wind reaches Pomsy: she stops combing the puppy. */
const reachesPomsy = 19
const end = reachesPomsy + 27

export const wind: Clips = {
  wind: { layers: bursts.map((burst, on) => ({ show: drawn(burst, on), on })) },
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
