// Decodes all pictures, for pages of our tools.
import type { WorkerReply } from '../src/app/loading.ts'
import { allOpen, load, loader, open } from '../src/app/pictures.ts'
import { pictureNames } from '../src/library/pictures.ts'

export function openAll(report = (_percent: number) => {}): Promise<void> {
  load()
  for (const id of pictureNames) open(id)
  return new Promise((done) => {
    loader.addEventListener('message', (event) => {
      const { data } = event as MessageEvent<WorkerReply>
      if ('percent' in data) report(data.percent)
      if (allOpen()) done()
    })
  })
}
