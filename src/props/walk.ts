// The elephant carries the children along the road between the jungle and the village, while the trees glide past.
import type { Clips } from '../library/clips.ts'
import { beats, inTurn } from '../library/frames.ts'
import { put } from '../library/move.ts'
import { lasts } from '../library/walk.ts'
import type { Definition, Key, Layer, Script } from '../stage/definition.ts'

/** Moonlight on the road. */
const moonlight: Layer = { show: [{ outline: 'M-1230 -350H-400V160H-1230Z', fill: 'rgba(0,0,102,0.24)' }] }
/** It colours the trees, not those who ride before them. */
const blue: Layer = { show: [{ outline: 'M-1230 -350H-400V160H-1230Z', fill: '#9cb8f4', light: 'glass' }] }
const night: Layer = { show: 'nightpatch', x: -805.8, y: -85.9, scale: 1.082, alpha: 1, keys: { 36: { alpha: 0 } } }
const rider = (show: string, on?: Layer['on']): Layer => ({ show, x: -904.9, y: 5.8, scale: 0.98, on })
const shadow: Layer = { show: 'shadow000', x: -922.2, y: 109.1, scale: [1.717, 1.715], skew: [0, 2.5] }

/** So the road comes to rest below the elephant, just as she would have begun another stride. */
export const arrives = { frames: 32, halts: 28 }

/** Something wide glides to the left. */
type Glides = (show: string, y: number, from: number, to: Key, by: number) => Layer
const glides: Glides = (show, y, from, to, by) => ({ show, x: from, y, keys: { [by]: to } })
/** It has got there, and comes to rest from the pace that it had. */
const rests: Glides = (show, y, from, { x = 0, y: high = y }, by) => {
  const { frames, halts } = arrives
  const after = (ticks: number) => x + ((x - from) / by) * ticks
  return {
    show,
    x,
    y: high,
    keys: { [frames - halts]: { x: after(frames - halts) }, [frames]: { x: after(lasts(arrives)), ease: 1 } },
  }
}
/** Fireflies light their way; the nearer one is, the faster it is left behind. */
const fireflies = (move: Glides) =>
  (
    [
      [-800, -265, 0.75, 330],
      [-560, -225, 0.85, 360],
      [-380, -190, 0.9, 420],
      [-60, -80, 1, 560],
      [-330, 75, 1.15, 900],
    ] as const
  ).map(([x, y, scale, far]): Layer => ({ ...move('jugnu', y, x, { x: x - far, y: y - 30 }, 169), scale }))

type Road = { frames: number; end: number; light?: Layer[]; before?: (move: Glides) => Layer[] }
const byNight: Road = { frames: 170, end: -1266.4, light: [blue], before: fireflies }
const byDay: Road = { frames: 180, end: -1267 }
const along = ({ frames, end, light = [], before }: Road, move: Glides, riders: Layer[]): Layer[] => [
  ...(before?.(move) ?? []),
  move('fronttree', 173.3, -365, { x: end }, frames - 1),
  ...riders,
  shadow,
  ...light,
  move('bgpan', -59.6, -76.3, { x: -1610.6 }, frames - 1),
]
const home = (riders: string, road: Road): Definition => ({
  frames: road.frames,
  scripts: { [road.frames - 1]: arrived },
  // As long as the scene only appears, she waits.
  layers: along(road, glides, [{ ...rider(riders), frame: 0, keys: { 1: { mode: 'free' } } }]),
})
/** So long the last view is still seen when the road begins anew. */
const melts = 24
/** It goes on a little as it did, and is gone. */
const fading: Glides = (show, y, from, { x = 0 }, by) => ({
  ...glides(show, y, x, { x: x + ((x - from) / by) * melts, alpha: 0 }, melts),
  name: `last ${show}`,
  hidden: true,
  on: [0, melts],
})
/** They ride on and on: behind them one view melts into the other. */
function endless(riders: string, road: Road): Definition {
  const [trees, ...rest] = along(road, glides, [{ ...rider(riders), mode: 'inStep', frame: 0 }])
  const [lastTrees, _, lastView] = along(road, fading, [])
  const comes: Script = (clip) => {
    if (clip.find('last fronttree')?.visible) clip.find('trees')!.alpha = clip.frame / melts
  }
  return {
    frames: road.frames,
    scripts: {
      ...inTurn(beats(0, 1, melts + 1), comes),
      [road.frames - 1](clip, story) {
        arrived(clip, story)
        for (const { name } of [lastTrees, lastView]) clip.find(name!)!.visible = true
      },
    },
    layers: [lastTrees, { ...trees, name: 'trees' }, ...rest.slice(0, -1), lastView, ...rest.slice(-1)],
  }
}
/** They are there. So the picture stays as long as the road, which begins anew unseen, and gives way to it then. */
const arrival = (walks: string, stands: string, road: Road): Definition => ({
  frames: 2 * road.frames,
  scripts: {
    0: (_, story) => put(story, 'road', { visible: true }),
    [road.frames]: (_, story) => put(story, 'road', { visible: false }),
  },
  layers: [
    {
      show: {
        frames: road.frames,
        layers: along(road, rests, [rider(walks, [0, arrives.frames - 1]), rider(stands, [arrives.frames, road.frames - 1])]),
      },
      on: [road.frames, 2 * road.frames - 1],
    },
  ],
})
const arrived: Script = (_, story) => {
  story.stopSound('elephantWalkSND')
  story.levelup = true
}

export const walks: Clips = {
  Mc_JungletoHomestep2: home('Elephantwalkboypomsy', byNight),
  arrivalbynight: arrival('Elephantarriveboypomsy', 'ElephantBoypomsy1', byNight),
  Mc_JungletoHome2: endless('Elephantwalkboypomsydog', byDay),
  /** Waits for the player; then the night ends on the way. */
  Mc_JungletoHomeste3: {
    frames: 75,
    labels: { walkstop: 1, continuewalk: 2 },
    scripts: {
      1: (clip) => clip.stop(),
      74(clip, story) {
        clip.stop()
        story.stopSound('elephantWalkSND')
        story.currentStep?.playFrom(1)
      },
    },
    layers: [
      glides('fronttree', 173.3, -904.4, { x: -1255.1, y: 158.7 }, 74),
      night,
      rider('ElephantBoypomsy1', [
        [0, 1],
        [74, 74],
      ]),
      rider('Elephantwalkboypomsy', [2, 73]),
      shadow,
      moonlight,
      glides('bgpan', -59.6, -993.6, { x: -1602, scale: 1.01 }, 74),
    ],
  },
}
