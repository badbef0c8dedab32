// Her eyes: every look is a pair that blinks by itself. The eye at the right of the picture is told mirrored.
import { moodLids } from '../../../art/baby/places.ts'
import { eyes as openings } from '../../../art/baby/shapes.ts'
import type { Clips } from '../../library/clips.ts'
import type { Definition, Key, Layer, Mask } from '../../stage/definition.ts'
import type { Place } from '../../stage/place.ts'

type Point = [x: number, y: number]
type Side = 'left' | 'right'

/** The lids of a blink: half closed from frame 4, shut from 7, open again from 10. */
const half = 4
const shut = 7
const open = 10
const lids = (length: number, opened: Layer, halfway: Layer, closed: Layer): Layer[] => [
  {
    ...opened,
    on: [
      [0, half - 1],
      [open, length - 1],
    ],
  },
  { ...halfway, on: [half, shut - 1] },
  { ...closed, on: [shut, open - 1] },
]
/** What can be seen of the iris: it is hidden while the lids are shut. */
const opening = (wide: string, narrow: string): Mask => ({
  outline: wide,
  keys: { [half]: { outline: narrow, jump: true }, [open]: { outline: wide, jump: true } },
})
const seen = (length: number): [number, number][] => [
  [0, shut - 1],
  [open, length - 1],
]
/** The brow sinks in two steps while the eye shuts. */
const sinking = (rest: Place, ...steps: Place[]): Record<number, Key> =>
  Object.fromEntries([...steps, rest].map((place, i) => [[half, shut, open][i], { ...place, jump: true }]))

const blink = 40
const standard = {
  right: {
    lids: [
      { show: 'Symbol26_1', y: 0.4 },
      { show: 'Symbol27_1', x: 0.7, y: 0.2 },
      { show: 'Symbol28copy6', x: 0.8, y: 0.5 },
    ],
    iris: { show: 'Symbol30_1' },
    brow: { show: 'Symbol29_1', x: 3.1, y: -38.3 },
    shapes: openings.right,
  },
  left: {
    lids: [
      { show: 'Symbol26copy', x: 0.6, y: -2, scale: [0.969, 1.009] },
      { show: 'Symbol27copy3', x: 1.3, y: -1.8, scale: [0.954, 1] },
      { show: 'Symbol28copy2', x: 1.3, y: -1.7, scale: [0.957, 1] },
    ],
    iris: { show: 'Symbol30copy3', skew: [14.2, -165.8] },
    brow: { show: '_011', x: -9.1, y: -42.6, scale: [0.165, 0.169], skew: [2.4, 0.3] },
    shapes: openings.left,
  },
} satisfies Record<Side, { lids: Layer[]; iris: Layer; brow: Layer; shapes: { open: string; half: string } }>

type Brow = [half: Point, shut: Point] | Place
const atBase: Record<Side, Brow> = {
  right: [
    [3, -32.3],
    [2.9, -30.3],
  ],
  left: [
    [-9.3, -41.4],
    [-9.7, -39],
  ],
}

/** An eye that looks somewhere. */
function eye(side: Side, [x, y]: Point, brow: Brow = atBase[side]): Definition {
  const { lids: drawings, iris, brow: own, shapes } = standard[side]
  const [opened, halfway, closed] = drawings as Layer[]
  const above: Layer = Array.isArray(brow)
    ? { ...own, keys: sinking(own, ...brow.map(([bx, by]) => ({ x: bx, y: by }))) }
    : { ...own, ...brow }
  const mask = opening(shapes.open, shapes.half)
  return { frames: blink, layers: [above, { ...iris, x, y, on: seen(blink), mask }, ...lids(blink, opened, halfway, closed)] }
}

const lifted: Brow = [
  [2.6, -37.5],
  [2.6, -34.8],
]
const worried: Record<Side, Place> = {
  right: { x: 3.6, y: -37.4, skew: [173.5, -6.5] },
  left: { x: -8.4, y: -32.2, skew: [172.9, -5.1] },
}

const looks: Clips = {
  Eyeblink002: eye('right', [6.6, 7.9]),
  Eyeblink002top: eye(
    'right',
    [11.9, -1.9],
    [
      [3, -37.1],
      [2.9, -35.1],
    ],
  ),
  Eyeblink002think: eye('right', [-3, -2.9]),
  Eyeblink002tcher: eye('right', [11.3, 4.4], lifted),
  Eyeblink002mom: eye('right', [-4.8, 4.5], lifted),
  Eyeblink002bottumtens: eye('right', [6.4, 12.3], worried.right),
  Eyeblink002bottumsideL: eye(
    'right',
    [10.1, 8.7],
    [
      [3, -37.5],
      [2.9, -34.8],
    ],
  ),
  Eyeblink002bottumside: eye('right', [-0.1, 12.6], lifted),
  Eyeblink002bottum: eye('right', [3.1, 12.7]),
  Eyebkink001: eye('left', [3.6, 6.7]),
  Eyebkink001tchertop: eye('left', [-0.9, -5.2]),
  Eyebkink001think: eye('left', [13.2, -1.3]),
  Eyebkink001tcher: eye('left', [-2.6, 1.1]),
  Eyebkink001mom: eye('left', [13.1, 3.9]),
  Eyebkink001bottumtens: eye('left', [0.8, 10.3], worried.left),
  Eyebkink001bottumsideL: eye('left', [0.1, 7.9]),
  Eyebkink001bottumside: eye('left', [10.2, 11.1]),
  Eyebkink001bottum: eye('left', [5, 11]),
}

// The larger eyes of her moods. Those that watch also glance to both sides.
const mood = {
  right: {
    iris: { show: '_00010', x: 23, y: -2, scale: [0.273, 0.28], skew: [13.5, -166.9] },
    sunk: { x: 22.7, y: -0.3 },
    shapes: openings.moodRight,
    tear: { show: 'sobingdrop', x: 4.9, y: 22.2, scale: [0.828, 0.684], skew: [4.3, 0] },
  },
  left: {
    iris: { show: '_00010', x: -10.3, y: -5.6, scale: 0.272, skew: [0, -2.1] },
    sunk: { x: -9.9, y: -3.9 },
    shapes: openings.moodLeft,
    tear: { show: 'sobingdrop', x: 10.3, y: 25.7, scale: [0.842, 0.684], skew: [6.6, 2.2], middle: [10.7, 8.2] },
  },
} satisfies Record<Side, { iris: Layer; sunk: Place; shapes: { open: string; half: string }; tear: Layer }>

const brows = {
  right: {
    calm: {
      rest: { x: -10, y: -42, scale: [0.169, 0.16] },
      sunk: [
        { x: -10, y: -41 },
        { x: -9, y: -39 },
      ],
    },
    worried: {
      rest: { x: -8.8, y: -31.5, scale: [0.169, 0.16], skew: [173.3, -6.7] },
      sunk: [
        { x: -8.8, y: -30.9 },
        { x: -8.5, y: -28 },
      ],
    },
  },
  left: {
    calm: {
      rest: { x: -10, y: -42, scale: [0.171, 0.154] },
      sunk: [
        { x: -10, y: -41 },
        { x: -10, y: -38 },
      ],
    },
    worried: {
      rest: { x: -9.4, y: -33, scale: [0.171, 0.154], skew: [176, -4] },
      sunk: [
        { x: -9.7, y: -32.1 },
        { x: -9.5, y: -28.5, skew: [173.8, -6.2] },
      ],
    },
  },
} satisfies Record<Side, Record<'calm' | 'worried', { rest: Place; sunk: Place[] }>>

/** Where the irises go while she glances about: the frames, then the places of one side. */
const glanceAt = [16, 19, 29, 32, 42, 46, 57, 60]
const glances: Record<Side, Record<'wide' | 'short', Point[]>> = {
  right: {
    wide: [25.8, 30.5, 25.8, 23, 19, 13, 19, 23].map((x) => [x, -2]),
    short: [24.9, 27.5, 24.7, 22.9, 19.9, 15.1, 19.9, 22.9].map((x) => [x, -2]),
  },
  left: {
    wide: [
      [-13.9, -6],
      [-16.7, -6.3],
      [-13.9, -6],
      [-10, -5.8],
      [-5.7, -5.2],
      [-1.9, -4.9],
      [-5.7, -5.2],
      [-10, -5.8],
    ],
    short: [
      [-12.8, -5.9],
      [-14.9, -6.1],
      [-12.8, -5.9],
      [-10, -5.8],
      [-7.5, -5.4],
      [-3.6, -5.2],
      [-7.5, -5.4],
      [-10, -5.8],
    ],
  },
}

function moodEye(
  side: Side,
  brow: 'calm' | 'worried',
  { glance, tear }: { glance?: 'wide' | 'short'; tear?: true } = {},
): Definition {
  const { iris, sunk, shapes, tear: drop } = mood[side]
  const { open: opened, half: halfway, shut: closed } = moodLids[side]
  const length = glance ? 75 : blink
  const { rest, sunk: steps } = brows[side][brow]
  const gaze = glance ? glances[side][glance].map(([x, y], i) => [glanceAt[i], { x, y, jump: true }]) : []
  const keys = {
    [half]: { ...sunk, jump: true },
    [open]: { x: iris.x, y: iris.y, jump: true },
    ...Object.fromEntries(gaze),
  } as Record<number, Key>
  const drawn = ({ id, ...place }: { id?: string } & Place): Layer => ({ show: id!, ...place })
  return {
    frames: length,
    layers: [
      ...(tear ? [drop as Layer] : []),
      { show: '_00011', ...(rest as Place), keys: sinking(rest as Place, ...(steps as Place[])) },
      { ...(iris as Layer), on: seen(length), keys, mask: opening(shapes.open, shapes.half) },
      ...lids(length, drawn(opened), drawn(halfway), drawn(closed)),
    ],
  }
}

const moods: Clips = {
  Eyeblinkwacth1: moodEye('right', 'calm', { glance: 'wide' }),
  Eyebkinkwatch: moodEye('left', 'calm', { glance: 'wide' }),
  Eyeblinkwacthtense1: moodEye('right', 'worried', { glance: 'short' }),
  Eyebkinkwatchtense: moodEye('left', 'worried', { glance: 'short' }),
  Eyeblinktense1: moodEye('right', 'worried'),
  Eyebkinktense1: moodEye('left', 'worried'),
  Eyeblinksobbing1: moodEye('right', 'worried', { tear: true }),
  Eyebkinksobbing: moodEye('left', 'worried', { tear: true }),
}

/** Her looks by name: the eye at the left of the picture, then the one at the right. */
export const pairs = {
  ahead: ['Eyebkink001', 'Eyeblink002'],
  up: ['Eyebkink001tchertop', 'Eyeblink002top'],
  thinking: ['Eyebkink001think', 'Eyeblink002think'],
  beside: ['Eyebkink001tcher', 'Eyeblink002tcher'],
  toMother: ['Eyebkink001mom', 'Eyeblink002mom'],
  downWorried: ['Eyebkink001bottumtens', 'Eyeblink002bottumtens'],
  aside: ['Eyebkink001bottumsideL', 'Eyeblink002bottumsideL'],
  downAside: ['Eyebkink001bottumside', 'Eyeblink002bottumside'],
  down: ['Eyebkink001bottum', 'Eyeblink002bottum'],
  watching: ['Eyebkinkwatch', 'Eyeblinkwacth1'],
  watchingTense: ['Eyebkinkwatchtense', 'Eyeblinkwacthtense1'],
  tense: ['Eyebkinktense1', 'Eyeblinktense1'],
  sobbing: ['Eyebkinksobbing', 'Eyeblinksobbing1'],
  crying: ['Eye02copy', 'Eye01copy'],
} satisfies Record<string, [left: string, right: string]>
export type Look = keyof typeof pairs

export const eyes: Clips = { ...looks, ...moods }
