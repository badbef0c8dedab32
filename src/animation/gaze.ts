// Eyes that turn during a clip: while the lids of one look are shut, another takes over.
import type { Definition, Layer, Mode } from '../engine/definition.ts'
import type { Figure } from './rig.ts'

/**
 * Which eyes are there from which frame on. By themselves they blink at their own pace; told a frame of their blink, they go
 * on from there with the clip and then stay open, unless another mode is told.
 */
export type Gaze = Record<number, string | [eyes: string, from: number, mode?: Mode]>

/** The longest that eyes take from one blink to the next. */
const longest = 55

export function gaze(looks: string | Gaze | Definition): Pick<Layer, 'show' | 'mode'> {
  if (typeof looks === 'string' || 'layers' in looks) return { show: looks }
  const starts = Object.keys(looks).map(Number)
  const frames = starts[starts.length - 1] + longest
  const eyes: Definition = {
    frames,
    layers: starts.map((start, i): Layer => {
      const look = looks[start]
      const on: [number, number] = [start, (starts[i + 1] ?? frames) - 1]
      if (typeof look === 'string') return { show: look, on }
      const [show, frame, mode = 'inStepOnce'] = look
      return { show, on, mode, frame, ...(start ? { keys: { [start]: { mode, frame } } } : {}) }
    }),
  }
  return { show: eyes, mode: 'inStepOnce' }
}

/** Eyes that begin somewhere between two blinks: a family doesn't blink all at once. */
export const awake = (figure: Figure, frame: number): Figure => ({ ...figure, eyes: { ...figure.eyes, mode: 'free', frame } })
