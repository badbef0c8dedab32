// Everything that the game is made of, loaded at once.
import { manifest, sound_manifest } from '../library/properties.ts'
import { file, type Load, loadAll } from './load.ts'
import { loadPicture } from './pictures.ts'
import type { WebPlayer } from './player.ts'

type Play = typeof import('./play.ts')

/** Gives back what plays the game, or nothing if that is what can't be had. */
export async function preload(player: WebPlayer, told: (percent: number) => void): Promise<Play | undefined> {
  let play: Play | undefined
  const library: Load = async () => (play = await import('./play.ts'))
  const sounds = sound_manifest.map(({ id, src }): Load => {
    return async (come) => player.add(id, await file(src, 'arraybuffer', come))
  })
  await loadAll([library, ...sounds, ...manifest.map(loadPicture)], told)
  return play
}
