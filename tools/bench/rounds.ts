// Plays the game again and again in one page, to find memory leaks.
import type { Opened } from '../../testing/chromium.ts'
import { openGame } from './open-game.ts'

/** Megabytes of JavaScript objects, and event listeners. */
type Held = { heap: number; listeners: number }

/** The growth from the first half of the rounds to the second one. */
export async function growth(chromium: Opened, rounds: number): Promise<Held> {
  const held: Held[] = []
  const page = await openGame(chromium, 'player.ts', { viewport: { width: 800, height: 480 } })
  const tools = await page.context().newCDPSession(page)
  await tools.send('Performance.enable')
  for (let round = 1; round <= rounds; round++) {
    const stuck = await page.evaluate((seed) => playStory('unwatched', seed), round)
    if (stuck) throw new Error(stuck)
    await tools.send('HeapProfiler.collectGarbage')
    const { metrics } = await tools.send('Performance.getMetrics')
    const of = (name: string) => metrics.find((metric) => metric.name === name)!.value
    held.push({ heap: of('JSHeapUsedSize') / 1e6, listeners: of('JSEventListeners') })
  }
  // Some memory is always in use for a while: only what is never freed counts.
  const least = (what: keyof Held, from: number, to: number) => Math.min(...held.slice(from, to).map((now) => now[what]))
  const half = Math.ceil(rounds / 2)
  const grown = (what: keyof Held) => least(what, half, rounds) - least(what, 0, half)
  return { heap: grown('heap'), listeners: grown('listeners') }
}
