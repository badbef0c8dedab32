// Everything that the game is made of, loaded at once.
import { pictureNames } from '../library/pictures.ts'
import { sounds } from '../story.ts'
import { file, type Load, loadAll } from './load.ts'
import { loadPicture } from './pictures.ts'
import type { WebPlayer } from './player.ts'

/** Links lay pictures of their own over these two. */
const leftOut = ['fb', 'utube']

type Play = typeof import('./play.ts')

/** Gives back what plays the game, or nothing if that is what can't be had. */
export async function preload(player: WebPlayer, told: (percent: number) => void): Promise<Play | undefined> {
  let play: Play | undefined
  const loadSound =
    (name: string): Load =>
    async (come) =>
      player.add(name, await file(`sounds/${name}.mp3`, 'arraybuffer', come))
  const loads: Load[] = [
    async () => (play = await import('./play.ts')),
    ...sounds.map(loadSound),
    ...pictureNames.filter((id) => !leftOut.includes(id)).map(loadPicture),
  ]
  await loadAll(loads, told)
  return play
}
