// Loads the packs of pictures and sounds, and reports the progress.

/** A network that breaks off only costs these. */
const atOnce = 6

/** Loads a whole pack, and reports how many of its bytes have come. */
export type ReadPack = (address: string, come: (bytes: number) => void) => Promise<ArrayBuffer>
type Packs = Promise<ArrayBuffer | undefined>[]

/** Begins to load packs of these sizes. One that can't be loaded is undefined. */
export function loadAll(addresses: string[], sizes: number[], read: ReadPack, report: (percent: number) => void): Packs {
  const total = (bytes: number[]) => bytes.reduce((sum, some) => sum + some, 0)
  const came = sizes.map(() => 0)
  const packs: Packs = []
  let last = -1
  const load = async (address: string, pack: number) => {
    const come = (bytes: number) => {
      came[pack] = Math.min(bytes, sizes[pack])
      // In small steps, so that a slow network can be told from a dead one.
      const percent = Math.floor((1000 * total(came)) / total(sizes)) / 10
      if (percent > last) report((last = percent))
    }
    await packs[pack - atOnce]
    const whole = await read(address, come).catch(() => undefined)
    come(sizes[pack])
    // Some hosts answer with a web page if a file is missing.
    return whole?.byteLength === sizes[pack] ? whole : undefined
  }
  for (const address of addresses) packs.push(load(address, packs.length))
  return packs
}

/** So many tries if the server is busy, one per second. */
const tries = 45

/** XMLHttpRequest instead of fetch, because it reports progress. Without an answer there is no response. */
const request = (address: string, come: (bytes: number) => void) =>
  new Promise<{ status: number; response?: ArrayBuffer }>((done) => {
    const asked = new XMLHttpRequest()
    asked.open('GET', address)
    asked.responseType = 'arraybuffer'
    asked.onprogress = ({ loaded }) => come(loaded)
    asked.onload = () => done(asked)
    // After a broken transfer Firefox has an empty response, which looks like a whole one.
    asked.onerror = asked.onabort = () => done({ status: 0 })
    asked.send()
  })
/** Phones lose their network or suspend the page: try again until there is an answer. */
export const download: ReadPack = async (address, come) => {
  for (let busy = 0; busy < tries; ) {
    const { status, response } = await request(address, come)
    if (response && status < 400) return response
    if (response && status < 429) break
    if (response) busy++
    await new Promise((done) => setTimeout(done, 1000))
  }
  throw new Error(address)
}
