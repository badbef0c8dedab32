// A page that was opened as a file can't read other files, but it can run scripts: the build also puts all files into some.
import type { ReadFile } from './load-files.ts'

/** Each script costs time, however small it is. */
const packs = 40
/** Which of the scripts holds a file. */
export const packOf = (file: string): number => [...file].reduce((sum, letter) => sum + letter.charCodeAt(0), 0) % packs

declare global {
  /** The files of the script that ran last, in base64. */
  var fileData: Record<string, string>
}
const ran = new Map<string, Promise<typeof fileData>>()
const run = (src: string) =>
  new Promise<typeof fileData>((done, fail) => {
    const script = Object.assign(document.createElement('script'), { src })
    // In a closed frame it comes through a network, which may break off: try again until it is there.
    script.onerror = () => (location.protocol === 'file:' ? fail() : setTimeout(() => done(run(src)), 1000))
    script.onload = () => {
      script.remove()
      done(fileData)
    }
    document.head.append(script)
  })

function decoded(text: string): ArrayBuffer {
  const letters = atob(text)
  const bytes = new Uint8Array(letters.length)
  for (let i = 0; i < bytes.length; i++) bytes[i] = letters.charCodeAt(i)
  return bytes.buffer
}

export const runAsScript: ReadFile = async (path) => {
  const [place] = /(images|sounds)\/[^/]*$/.exec(path)!
  const file = decodeURI(place)
  const src = path.replace(place, `as-scripts/${packOf(file)}.js?${import.meta.env.RELEASE}`)
  const files = ran.get(src) ?? run(src)
  ran.set(src, files)
  const { [file]: text } = await files
  let bytes: ArrayBuffer | undefined
  // Small pictures share a file, which is asked for again and again.
  return () => (bytes ??= decoded(text))
}
