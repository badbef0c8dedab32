// The parts that the painting programs tell: pictures in their places, some with several drawings to choose from.
import parts from '../../made/parts.json'
import pictures from '../../made/pictures.json'
import type { Definition, Frames, Layer } from '../stage/definition.ts'
import type { Place } from '../stage/place.ts'

type Thing = Place & { id?: string; part?: string }
type Told = { drawings: Thing[][]; frames?: number[] }

const told = parts as unknown as Record<string, Told>
const sizes = pictures as unknown as Record<string, [width: number, height: number, kind?: 'jpg']>

export const partNames = Object.keys(told)
export const pictureNames = Object.keys(sizes)
export const sizeOf = (id: string): [width: number, height: number] | undefined => sizes[id] && [sizes[id][0], sizes[id][1]]
export const fileOf = (id: string): string => `images/${id}.${sizes[id]?.[2] ?? 'png'}`

const layer = ({ id, part, ...place }: Thing, on?: Frames): Layer => ({ show: (id ?? part)!, ...place, on })

export function partOf(name: string): Definition | undefined {
  const part = told[name]
  if (!part) return undefined
  const { drawings, frames } = part
  return {
    frames: frames?.length ?? 1,
    layers: drawings.flatMap((things, drawing) => {
      const on = frames?.flatMap((shown, frame) => (shown === drawing ? [frame] : []))
      // One that is always there needs no list of frames.
      return things.map((thing) => layer(thing, on?.length === frames?.length ? undefined : on)).reverse()
    }),
  }
}
