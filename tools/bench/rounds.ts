// Plays the game again and again in one page, to find memory leaks.
import { bundle } from '../../testing/bundle.ts'
import { openChromium } from '../../testing/chromium.ts'

/** Megabytes of JavaScript objects, and event listeners. */
type Held = { heap: number; listeners: number }

/** The growth from the first half of the rounds to the second one. */
export async function growth(rounds: number): Promise<Held> {
  const chromium = await openChromium()
  const held: Held[] = []
  try {
    const page = await chromium.open({ viewport: { width: 800, height: 480 } })
    await page.addInitScript(await bundle(new URL('player.ts', import.meta.url)))
    await page.goto(chromium.url)
    await page.waitForFunction(() => document.getElementById('preloader_pomsy')?.hidden)
    const tools = await page.context().newCDPSession(page)
    await tools.send('Performance.enable')
    for (let round = 1; round <= rounds; round++) {
      const stuck = await page.evaluate((seed) => globalThis.playRound!(seed), round)
      if (stuck) throw new Error(stuck)
      await tools.send('HeapProfiler.collectGarbage')
      const { metrics } = await tools.send('Performance.getMetrics')
      const of = (name: string) => metrics.find((metric) => metric.name === name)!.value
      held.push({ heap: of('JSHeapUsedSize') / 1e6, listeners: of('JSEventListeners') })
    }
  } finally {
    await chromium.close()
  }
  // Some memory is always in use for a while: only what is never freed counts.
  const least = (what: keyof Held, from: number, to: number) => Math.min(...held.slice(from, to).map((now) => now[what]))
  const half = Math.ceil(rounds / 2)
  const grown = (what: keyof Held) => least(what, half, rounds) - least(what, 0, half)
  return { heap: grown('heap'), listeners: grown('listeners') }
}
