// The game plays itself: npm run play -- [--level N] [--seeds K] [--seed S] [--again] [--restless] [--drags SHARE]
//   [--anywhere] [--film N] [--from TICK] [--to TICK] [--browser]
// --film N paints every nth tick, on sheets in out/.
// It follows the signs that a child sees, with taps; with --drags 1 it drags everything to its place, with 0.5 it does both.
// With --anywhere it touches any point of what the hand means, not only where that points.
// If it gets stuck it fails, and paints a picture of where.
import { parseArgs } from 'node:util'
import { closeBrowser, playInBrowser } from './play/in-browser.ts'
import { playHere } from './play/in-node.ts'

const { values } = parseArgs({
  options: {
    level: { type: 'string' },
    seeds: { type: 'string', default: '1' },
    seed: { type: 'string', default: '1' },
    again: { type: 'boolean' },
    restless: { type: 'boolean' },
    anywhere: { type: 'boolean' },
    drags: { type: 'string', default: '0' },
    browser: { type: 'boolean' },
    film: { type: 'string' },
    from: { type: 'string' },
    to: { type: 'string' },
  },
})
const habits = { ...values, level: values.level ? Number(values.level) : undefined, drags: Number(values.drags) }
const tick = (text?: string) => (text === undefined ? undefined : Number(text))
const scenes = values.film ? { every: Number(values.film), from: tick(values.from), to: tick(values.to) } : undefined
const first = Number(values.seed)
for (let seed = first; seed < first + Number(values.seeds); seed++) {
  const { ticks, taps, trouble, picture, warnings } = await (values.browser
    ? playInBrowser(seed, habits)
    : playHere(seed, habits, scenes))
  const time = `${Math.round(ticks / 30)} s`
  if (trouble) {
    console.error(`seed ${seed}, after ${time} and ${taps} taps: ${trouble}\n${picture}`)
    process.exitCode = 1
  } else console.log([`seed ${seed}: the end after ${time} and ${taps} taps`, ...warnings].join('; '))
}
await closeBrowser()
