// Loads everything at once, or nearly, and tells how much of it has come.
const atOnce = 20

/** Loads one thing, and tells which part of it has come, from 0 to 1. */
export type Load = (come: (part: number) => void) => Promise<unknown>

/** Each thing weighs the same. What can't be had is passed over, and isn't told: nothing has come. */
export async function loadAll(loads: Load[], told: (percent: number) => void): Promise<void> {
  const parts = new Float32Array(loads.length)
  let [sum, next, last] = [0, 0, -1]
  const add = (i: number, part: number) => {
    sum += part - parts[i]
    parts[i] = part
  }
  const tell = () => {
    // In small steps, so that a slow network is known from a dead one.
    const percent = Math.floor((1000 * sum) / loads.length + 1e-3) / 10
    if (percent > last) told((last = percent))
  }
  const work = async () => {
    while (next < loads.length) {
      const i = next++
      // A part of a file counts in steps that a number holds exactly.
      const come = (part: number) => {
        add(i, Math.floor(part * 16) / 16)
        tell()
      }
      const came = await loads[i](come).then(
        () => true,
        () => false,
      )
      add(i, 1)
      if (came) tell()
    }
  }
  await Promise.all(Array.from({ length: atOnce }, work))
  tell()
}

/** Reads a whole file, and tells which part of it has come, from 0 to 1. */
export type ReadFile = (path: string, come: (part: number) => void) => Promise<Blob>

/** A busy server is asked again so often, once a second. */
const tries = 45

/** An old-fashioned request, for it tells how much has come. */
const request = (path: string, come: (part: number) => void) =>
  new Promise<XMLHttpRequest>((done) => {
    const asked = new XMLHttpRequest()
    asked.open('GET', path)
    asked.responseType = 'blob'
    asked.onprogress = ({ loaded, total }) => total && come(Math.min(1, loaded / total))
    asked.onloadend = () => done(asked)
    asked.send()
  })
/** A phone loses its network for a while, or lays the page to rest: the file is asked for until somebody answers. */
export const download: ReadFile = async (path, come) => {
  for (let busy = 0; busy < tries; ) {
    const { status, response } = await request(path, come)
    if (response && status < 400) return response
    if (response && status < 429) break
    if (response) busy++
    await new Promise((done) => setTimeout(done, 1000))
  }
  throw new Error(path)
}

declare global {
  var fileData: string
}
/** A page that was opened as a file may read no other files, but it may run scripts: the build has everything in that form, too. */
export const runAsScript: ReadFile = (path) =>
  new Promise((done, fail) => {
    const script = document.createElement('script')
    script.src = path.replace(/(images|sounds)\/[^/]*$/, 'as-scripts/$&.js')
    script.onload = () => {
      script.remove()
      fetch(fileData).then((data) => done(data.blob()), fail)
    }
    script.onerror = fail
    document.head.append(script)
  })
