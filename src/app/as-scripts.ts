// A page that was opened as a file can't read other files, but it can run scripts: the build also puts each pack into one.
import type { ReadPack } from './load-packs.ts'

declare global {
  /** What the script that ran last holds, in base64. */
  var pack: string
}

function decoded(text: string): ArrayBuffer {
  const letters = atob(text)
  const bytes = new Uint8Array(letters.length)
  for (let i = 0; i < bytes.length; i++) bytes[i] = letters.charCodeAt(i)
  return bytes.buffer
}

export const runAsScript: ReadPack = (address, come) =>
  new Promise((done, fail) => {
    const script = Object.assign(document.createElement('script'), { src: `${address}.js` })
    // In a closed frame it comes through a network, which may break off: try again until it is there.
    script.onerror = () => (location.protocol === 'file:' ? fail() : setTimeout(() => done(runAsScript(address, come)), 1000))
    script.onload = () => {
      script.remove()
      done(decoded(pack))
    }
    document.head.append(script)
  })
