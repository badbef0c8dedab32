// Clips that cut off another one in the middle, but let it come to its end first: a ball is caught before it is thrown.
import type { Clip } from '../engine/clip.ts'
import type { Definition, Frames, Layer } from '../engine/definition.ts'

type Unfinished = {
  clip: Definition
  /** The frames on which it can't be left. */
  busy: [from: number, to: number]
  /** Where its end begins, if it needn't go through all that comes before. */
  ends?: number
}

/** Begins after what the same wrapper has shown until now, by its name there; that goes on upon a frame of its own at the end. */
export function finishFirst(unfinished: Record<string, Unfinished>, told: Definition): Definition {
  const length = told.frames!
  const all = Object.entries(unfinished)
  const begin = ({ holder }: Clip) => (holder as Clip).playFrom(1)
  return {
    ...told,
    frames: length + all.length,
    layers: [
      ...told.layers.map((layer) => ({ ...layer, on: layer.on ?? ([0, length - 1] satisfies Frames) })),
      ...all.map(([name, { clip, busy }], i): Layer => {
        return { show: { ...clip, scripts: { [busy[1] + 1]: begin } }, name, on: length + i }
      }),
    ],
    scripts: {
      ...told.scripts,
      0(clip) {
        for (const [i, [name, { busy, ends = 0 }]] of all.entries()) {
          const frame = (clip.holder as Clip).find?.(name)?.frame ?? -1
          if (frame < busy[0] || frame > busy[1]) continue
          clip.goto(length + i)
          return clip.find(name)!.playFrom(Math.max(frame, ends))
        }
      },
    },
  }
}
