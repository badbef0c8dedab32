// Loads everything at once, or nearly, and tells how much of it has come.
const atOnce = 20

/** Loads one thing, and tells which part of it has come, from 0 to 1. */
export type Load = (come: (part: number) => void) => Promise<unknown>

/** Each thing weighs the same. What can't be had is passed over. */
export async function loadAll(loads: Load[], told: (percent: number) => void): Promise<void> {
  const parts = new Float32Array(loads.length)
  let [sum, next, last] = [0, 0, -1]
  const come = (i: number, part: number) => {
    sum += part - parts[i]
    parts[i] = part
    const percent = Math.floor((100 * sum) / loads.length + 1e-3)
    if (percent > last) told((last = percent))
  }
  const work = async () => {
    while (next < loads.length) {
      const i = next++
      // A part of a file counts in steps that a number holds exactly.
      await loads[i]((part) => come(i, Math.floor(part * 16) / 16)).catch(() => {})
      come(i, 1)
    }
  }
  await Promise.all(Array.from({ length: atOnce }, work))
}

type Kinds = { blob: Blob; arraybuffer: ArrayBuffer }

/**
 * An old-fashioned request, for it tells how much has come. A phone loses its network for a moment or lays the page to rest,
 * or the server is busy: then it is asked again, each second for a minute.
 */
export const file = <K extends keyof Kinds>(path: string, kind: K, come: (part: number) => void, tries = 60): Promise<Kinds[K]> =>
  new Promise((done, fail) => {
    const request = new XMLHttpRequest()
    request.open('GET', path)
    request.responseType = kind
    request.onprogress = ({ loaded, total }) => total && come(Math.min(1, loaded / total))
    request.onloadend = () => {
      const { status, response } = request
      if (response && status < 400) done(response)
      else if (tries && (!response || status >= 429)) setTimeout(() => file(path, kind, come, tries - 1).then(done, fail), 1000)
      else fail(new Error(path))
    }
    request.send()
  })
