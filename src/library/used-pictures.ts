// What clips may ever show, found little by little. Each clip on the way is put together, and so is ready when its moment comes.
import type { Layer } from '../engine/definition.ts'
import { compiled } from '../engine/track.ts'
import { library } from './index.ts'

/** Tells each picture once, and pauses after each clip. */
export function* usedPictures(clips: string[]): Generator<string | undefined> {
  const found = new Set<Layer['show']>(clips)
  // It grows meanwhile.
  for (const show of found) {
    if (Array.isArray(show)) continue
    const clip = typeof show === 'string' ? library.clip(show) : show
    for (const { layer } of clip ? compiled(clip).tracks : []) found.add(layer.show)
    yield clip ? undefined : (show as string)
  }
}
