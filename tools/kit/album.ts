// All pictures, opened for a page of ours.
import { pictureNames } from '../../src/library/pictures.ts'
import { allOpen, ask, open, storeroom } from '../../src/shell/pictures.ts'
import type { News } from '../../src/shell/storeroom.ts'

export function openAll(told = (_percent: number) => {}): Promise<void> {
  ask({ loadFor: document.baseURI })
  ask('the library has come')
  for (const id of pictureNames) open(id)
  return new Promise((done) => {
    storeroom.addEventListener('message', ({ data }: MessageEvent<News>) => {
      if ('percent' in data) told(data.percent)
      if (allOpen()) done()
    })
  })
}
