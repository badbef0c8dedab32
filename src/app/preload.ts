// Everything that the game is made of, loaded at once.
import type { WorkerReply } from './loading-worker.ts'
import { ask, loadingWorker } from './pictures.ts'
import type { WebPlayer } from './web-audio.ts'

type Play = typeof import('./game-loop.ts')

/** Gives back what plays the game, or nothing if that is what can't be had. */
export async function preload(player: WebPlayer | undefined, told: (percent: number) => void): Promise<Play | undefined> {
  const files = new Promise<boolean>((done) => {
    loadingWorker.addEventListener('error', () => done(false))
    loadingWorker.addEventListener('message', ({ data }: MessageEvent<WorkerReply>) => {
      if ('sound' in data) player?.add(data.sound, data.file)
      if (!('percent' in data)) return
      told(data.percent)
      if (data.percent === 100) done(true)
    })
  })
  ask({ loadFor: document.baseURI })
  const play = await import('./game-loop.ts').catch((error) => void console.error(error))
  ask('the library has come')
  play?.picturePreparation.expect('Welcome')
  // Little by little, for the percentage moves meanwhile.
  while (play?.picturePreparation.busy) {
    play.picturePreparation.work(10)
    await new Promise((done) => setTimeout(done))
  }
  return (await files) ? play : undefined
}
