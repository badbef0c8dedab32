// All pictures, opened for a page of ours.
import type { WorkerReply } from '../src/app/loading-worker.ts'
import { allOpen, ask, loadingWorker, open } from '../src/app/pictures.ts'
import { pictureNames } from '../src/library/pictures.ts'

export function openAll(told = (_percent: number) => {}): Promise<void> {
  ask({ loadFor: document.baseURI })
  ask('the library has come')
  for (const id of pictureNames) open(id)
  return new Promise((done) => {
    loadingWorker.addEventListener('message', ({ data }: MessageEvent<WorkerReply>) => {
      if ('percent' in data) told(data.percent)
      if (allOpen()) done()
    })
  })
}
