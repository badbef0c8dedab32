// Shows all screens in turn, and measures the longest stall on each.
import type { Page } from 'playwright-core'
import { longestTasks } from './processor.ts'

/** For how many frames somebody reads a page, or taps at once. */
const [patient, hasty] = [150, 10]
/** A level opens for a second; then the plane lands at the camp. */
const [opens, lands, rests] = [60, 260, 100]

/** Shows a screen for so many frames. */
type Show = (name: string, frames: number, go?: () => void) => Promise<void>
/** The longest task on each screen, in milliseconds. */
function stalls(page: Page, screens: (show: Show) => Promise<void>): Promise<Map<string, number>> {
  return longestTasks(page, async () => {
    await page.evaluate(() => void (measured.steady = true))
    await screens(async (name, frames, go = () => {}) => {
      await page.evaluate((mark) => {
        measured.frames = 0
        performance.mark(mark)
      }, name)
      await page.evaluate(go)
      await page.waitForFunction((all) => measured.frames >= all, frames, { timeout: 120_000 })
    })
  })
}
async function openLevel(page: Page, show: Show, level: number, reads: number): Promise<void> {
  await page.evaluate((number) => void (game.currentLevel = number), level)
  await show(`page ${level}`, reads, () => game.flow.createLevelInstruction())
  await show(`opening ${level}`, opens, () => game.flow.startGame())
}
const longestOpening = (all: Map<string, number>) =>
  Math.max(...[...all].flatMap(([name, longest]) => (name.startsWith('opening') ? longest : [])))

/** The longest stall as a level opens, after its page was read, and on all screens. */
export async function tour(page: Page): Promise<{ opening: number; anywhere: number }> {
  const all = await stalls(page, async (show) => {
    for (const level of [1, 2, 3]) {
      await openLevel(page, show, level, patient)
      await show(`level ${level}`, level === 1 ? lands : rests)
      await show(`panel ${level}`, rests, () => void (game.levelup = true))
    }
    await show('end', rests, () => {
      game.levelup = false
      game.flow.createWinScreen()
    })
    await show('welcome', rests, () => game.createWelcome())
  })
  return { opening: longestOpening(all), anywhere: Math.max(...all.values()) }
}
/** The longest stall as a level opens for a child that doesn't wait for anything to be read. */
export async function hastyTaps(page: Page): Promise<number> {
  const all = await stalls(page, async (show) => {
    for (const level of [1, 2, 3]) await openLevel(page, show, level, hasty)
  })
  return longestOpening(all)
}
