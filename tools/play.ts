// The game plays itself: npm run play -- [--level N] [--seeds K] [--seed S] [--restless] [--browser]
// Follows the signs that a child sees. Ends with an error when somebody got stuck, and shows a picture of where.
import { parseArgs } from 'node:util'
import { closeBrowser, playInBrowser } from './play/browser.ts'
import { playHere } from './play/here.ts'

const { values } = parseArgs({
  options: {
    level: { type: 'string' },
    seeds: { type: 'string', default: '1' },
    seed: { type: 'string', default: '1' },
    restless: { type: 'boolean' },
    browser: { type: 'boolean' },
  },
})
const habits = { level: values.level ? Number(values.level) : undefined, restless: values.restless }
const first = Number(values.seed)
for (let seed = first; seed < first + Number(values.seeds); seed++) {
  const { ticks, taps, trouble, picture } = await (values.browser ? playInBrowser : playHere)(seed, habits)
  const time = `${Math.round(ticks / 30)} s`
  if (trouble) {
    console.error(`seed ${seed}, after ${time} and ${taps} taps: ${trouble}\n${picture}`)
    process.exitCode = 1
  } else console.log(`seed ${seed}: the end after ${time} and ${taps} taps`)
}
await closeBrowser()
