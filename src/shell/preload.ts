// Everything that the game is made of, loaded at once.
import { ask, storeroom } from './pictures.ts'
import type { WebPlayer } from './player.ts'
import type { News } from './storeroom.ts'

type Play = typeof import('./play.ts')

/** Gives back what plays the game, or nothing if that is what can't be had. */
export async function preload(player: WebPlayer | undefined, told: (percent: number) => void): Promise<Play | undefined> {
  const files = new Promise<boolean>((done) => {
    storeroom.addEventListener('error', () => done(false))
    storeroom.addEventListener('message', ({ data }: MessageEvent<News>) => {
      if ('sound' in data) player?.add(data.sound, data.file)
      if (!('percent' in data)) return
      told(data.percent)
      if (data.percent === 100) done(true)
    })
  })
  ask({ loadFor: document.baseURI })
  const play = await import('./play.ts').catch((error) => void console.error(error))
  ask('the library has come')
  play?.backstage.expect('Welcome')
  // Little by little, for the percentage moves meanwhile.
  while (play?.backstage.busy) {
    play.backstage.work(10)
    await new Promise((done) => setTimeout(done))
  }
  return (await files) ? play : undefined
}
