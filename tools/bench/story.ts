// How long the page stalls while a robot plays the story.
import type { Opened } from '../../testing/chromium.ts'
import { openGame } from './open-game.ts'
import type { Way } from './player.ts'
import { work } from './processor.ts'

/** The longest stall of each moment, by its name. */
export type Moments = Map<string, number>

async function play(chromium: Opened, way: Way, deviceScaleFactor: number): Promise<Moments> {
  const page = await openGame(chromium, 'player.ts', { viewport: { width: 800, height: 480 }, deviceScaleFactor })
  let stuck: string | undefined
  const works = await work(page, async () => {
    stuck = await page.evaluate((how) => playStory(how), way)
  })
  await page.context().close()
  if (stuck) throw new Error(stuck)
  const moments: Moments = new Map()
  for (const { mark, longest } of works) moments.set(mark, Math.max(longest, moments.get(mark) ?? 0))
  return moments
}

/** The best of several plays: what else the machine does only makes them slower. */
export async function stalls(chromium: Opened, way: Way, density: number, times: number): Promise<Moments> {
  const best: Moments = new Map()
  for (let i = 0; i < times; i++)
    for (const [moment, lasts] of await play(chromium, way, density)) best.set(moment, Math.min(lasts, best.get(moment) ?? lasts))
  return best
}
