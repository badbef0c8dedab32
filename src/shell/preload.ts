// Everything that the game is made of, loaded at once.
import { ask, storeroom } from './pictures.ts'
import type { WebPlayer } from './player.ts'
import type { News } from './storeroom.ts'

type Play = typeof import('./play.ts')

/** Gives back what plays the game, or nothing if that is what can't be had. */
export async function preload(player: WebPlayer, told: (percent: number) => void): Promise<Play | undefined> {
  const files = new Promise<void>((done) => {
    storeroom.addEventListener('message', ({ data }: MessageEvent<News>) => {
      if ('sound' in data) player.add(data.sound, data.file)
      if (!('percent' in data)) return
      told(data.percent)
      if (data.percent === 100) done()
    })
  })
  ask({ loadFor: document.baseURI })
  const play = await import('./play.ts').catch((error) => void console.error(error))
  play?.backstage.expect('Welcome')
  play?.backstage.work(Infinity)
  ask('the library has come')
  await files
  return play
}
