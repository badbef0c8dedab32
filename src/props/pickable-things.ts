// Things that lie about: each frame is a look, which stays until somebody asks for another one.
import type { Definition, Layer, Script } from '../engine/definition.ts'

/** What is seen; what isn't there can't be touched either. */
export type Look = {
  shows?: Layer[]
  /** Is taken as one thing by whoever touches it; else touches go through it. */
  taken?: true
}

export const stays =
  ({ taken }: Look): Script =>
  (clip) => {
    clip.stop()
    clip.whole = !!taken
    clip.deaf = !taken
  }

export const thing = (looks: Look[], labels?: Definition['labels']): Definition => ({
  frames: looks.length,
  labels,
  scripts: Object.fromEntries(looks.map((look, frame) => [frame, stays(look)])),
  layers: looks.flatMap(({ shows = [] }, on) => shows.map((layer): Layer => ({ ...layer, on }))),
})

/** Lies there to be taken, or has been taken. */
export const pickable = (shows: Layer[], { left, labels }: { left?: Layer[]; labels?: Definition['labels'] } = {}): Definition =>
  thing([{ shows, taken: true }, { shows: left }], labels)

/** Touched like the thing itself, though nobody sees it. */
export const touch = (
  width: number,
  height: number,
  { x = 0, y = 0, turn }: { x?: number; y?: number; turn?: number } = {},
): Layer => ({
  show: [{ outline: `M${-width / 2} ${-height / 2}h${width}v${height}h${-width}z`, fill: 'rgba(0,0,0,0.008)' }],
  x,
  y,
  turn,
})
