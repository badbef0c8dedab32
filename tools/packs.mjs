// Puts all pictures and sounds into packs: over the internet, each file of its own would cost a way there and back. The setup
// runs it.
import { mkdirSync, readdirSync, readFileSync, rmSync, utimesSync, writeFileSync } from 'node:fs'

/** The most bytes of a pack. Only a larger file has one of its own. */
const full = 500_000
const folder = 'made/packs'
const table = 'made/packs.json'

/** Also writes a table that tells in which pack each file lies, and from which byte to which. */
export function packAll() {
  const began = new Date()
  const packs = []
  const places = {}
  let end = full
  // The sounds come first, since the page takes them all: only the packs behind them must be kept.
  for (const kind of ['sounds', 'images'])
    for (const name of readdirSync(`made/${kind}`)) {
      const file = readFileSync(`made/${kind}/${name}`)
      if (end + file.length > full) {
        packs.push([])
        end = 0
      }
      packs[packs.length - 1].push(file)
      places[`${kind}/${name}`] = [packs.length - 1, end, (end += file.length)]
    }
  mkdirSync(folder, { recursive: true })
  for (const old of readdirSync(folder)) rmSync(`${folder}/${old}`, { force: true })
  // With two digits, their names are in order.
  for (const [i, files] of packs.entries()) writeFileSync(`${folder}/${String(i).padStart(2, '0')}.bin`, Buffer.concat(files))
  writeFileSync(table, JSON.stringify(places))
  // What has changed meanwhile counts as newer.
  utimesSync(table, began, began)
}
