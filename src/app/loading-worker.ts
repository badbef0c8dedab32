// Works beside the page, so that the page stays lively: loads all files, and opens the pictures that are asked for.
import { manifest, sound_manifest } from '../library/manifest.ts'
import { file, type Load, loadAll } from './load-files.ts'

/** What the page says. */
export type WorkerRequest = { loadFor: string } | { open: string } | 'the library has come'
/** What it hears. A picture that can't be had comes without one. */
export type WorkerReply = { percent: number } | { sound: string; file: ArrayBuffer } | { picture: string; opened?: ImageBitmap }

const tell = (news: WorkerReply, ...moved: Transferable[]) => postMessage(news, { transfer: moved })

let libraryCame = () => {}
const library = new Promise<void>((done) => void (libraryCame = done))
const pictures = new Map<string, Promise<Blob | undefined>>()

async function load(page: string): Promise<void> {
  const at = (src: string) => new URL(src, page).href
  const sounds = sound_manifest.map(({ id, src }): Load => {
    return async (come) => {
      const sound = await file(at(src), 'arraybuffer', come)
      tell({ sound: id, file: sound }, sound)
    }
  })
  const images = manifest.map(({ id, src }): Load => {
    let begin = (_: Promise<Blob | undefined>) => {}
    pictures.set(id, new Promise((done) => void (begin = done)))
    return async (come) => {
      const picture = file(at(src), 'blob', come).catch(() => undefined)
      begin(picture)
      await picture
    }
  })
  await loadAll([() => library, ...sounds, ...images], (percent) => tell({ percent }))
}

/** As soon as its file is there. */
async function open(id: string): Promise<void> {
  const picture = await pictures.get(id)
  const opened = picture && (await createImageBitmap(picture).catch(() => undefined))
  if (opened) tell({ picture: id, opened }, opened)
  else tell({ picture: id })
}

addEventListener('message', ({ data }: MessageEvent<WorkerRequest>) => {
  if (data === 'the library has come') libraryCame()
  else if ('loadFor' in data) void load(data.loadFor)
  else void open(data.open)
})
