// The leaves along the road, in the light of their place. One series of random numbers strews all that grows there.
import { foliage, tones } from '../plants/leaves.ts'
import { air } from './light.ts'

export type Roll = () => number
export const width = 2650
export const clump = (
  x: number,
  y: number,
  rx: number,
  ry: number,
  deep: string,
  light: string,
  size: number,
  seed: number,
  span = 0.75,
) => foliage(x, y, rx, ry, tones(air(x, deep, light), span), { size: size * 1.12, seed, thick: 1.7 })
