// Measures how long the stage takes for the busiest scenes: npm run bench. Ends with an error when one takes too long.
import { library } from '../src/library/index.ts'
import { Stage } from '../src/stage/stage.ts'
import { type Scene, scenes, time } from './bench/scenes.ts'
import { openChromium } from './kit/chromium.ts'

function tick(begin?: Scene['begin']): number {
  const stage = new Stage(library)
  begin?.(stage)
  return time(() => stage.tick())
}
async function frames(): Promise<number[]> {
  const chromium = await openChromium('tools/bench')
  try {
    const page = await chromium.open()
    await page.goto(chromium.url)
    const lasted = await page.waitForFunction(() => globalThis.lasted, undefined, { timeout: 120_000 })
    return (await lasted.jsonValue())!
  } finally {
    await chromium.close()
  }
}

const [noTick, ...ticks] = [undefined, ...scenes.map(({ begin }) => begin)].map(tick)
const [noFrame, ...shown] = await frames()
for (const [i, { name, most }] of scenes.entries()) {
  const cost = { tick: ticks[i] - noTick, frame: shown[i] - noFrame }
  const over = cost.tick > most.tick || cost.frame > most.frame
  const told = (['tick', 'frame'] as const).map((part) => `${part} ${cost[part].toFixed(2)} of ${most[part]} ms`)
  console.log(`${over ? 'too slow' : 'good'}: ${name}: ${told.join(', ')}`)
  if (over) process.exitCode = 1
}
