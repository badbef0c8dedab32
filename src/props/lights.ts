// Light that falls on everybody through the night: the moon's, and that of the fire.
import type { Clips } from '../library/clips.ts'
import type { Drawing, Layer } from '../stage/definition.ts'
import type { Place } from '../stage/place.ts'

const reach = 100
/** Strong in its middle, and without an edge. */
const pool = (...colour: [red: number, green: number, blue: number]): Drawing => {
  const stops = Array.from({ length: 9 }, (_, i): [number, string] => {
    const strength = (1 - (i / 8) ** 2) ** 2
    return [i / 8, `rgb(${colour.map((part) => Math.round(part * strength)).join()})`]
  })
  const outline = `M-${reach} 0a${reach} ${reach} 0 1 0 ${2 * reach} 0a${reach} ${reach} 0 1 0 -${2 * reach} 0z`
  return [{ outline, light: true, fill: { radial: [0, 0, 0, 0, 0, reach], stops } }]
}

/** The fire leaps up when it catches, and then its light is never quite still. */
const [lit, leaps, burns] = [2, 11, 16]
const flickers = [1, 0.93, 1.04, 0.97, 1.08, 0.95, 1.02, 1]
const flicker = 4
const end = burns + flicker * (flickers.length - 1)
const wide = (scale: number): Place => ({ scale: [scale, 0.9 * scale] })
const shines = (show: Drawing, leap: number, ...burning: number[]): Layer => ({
  show,
  on: [lit, end],
  ...wide(0.2),
  keys: { [leaps]: wide(leap), ...Object.fromEntries(burning.map((scale, i) => [burns + flicker * i, wide(scale)])) },
})

export const lights: Clips = {
  moonlight: { layers: [{ show: pool(74, 72, 46) }] },
  /** Waits until the sticks burn. */
  firelight: {
    frames: end + 1,
    scripts: {
      1: (clip, story) => story.find('sticks')?.frame === 1 || clip.playFrom(0),
      [end]: (clip) => clip.playFrom(burns),
    },
    layers: [shines(pool(44, 24, 3), 4.4, 3.4), shines(pool(46, 16, 0), 1.9, ...flickers.map((scale) => 1.25 * scale))],
  },
}
