// What a phone must hold, and how sharp the game is after a hitch.
import type { Opened } from '../../testing/chromium.ts'
import { openGame } from './open-game.ts'

const levels = [1, 2, 3]

/** The most megabytes that canvases and opened pictures hold on any screen of a large phone. */
export async function memory(chromium: Opened): Promise<number> {
  const page = await openGame(chromium, 'counter.ts', { viewport: { width: 844, height: 390 }, deviceScaleFactor: 3 })
  let most = 0
  const look = async (seconds: number) => {
    for (let i = 0; i < 4 * seconds; i++) {
      await page.waitForTimeout(250)
      most = Math.max(most, await page.evaluate(() => measured.megabytes()))
    }
  }
  for (const level of levels) {
    await page.evaluate((number) => {
      game.currentLevel = number
      game.flow.createLevelInstruction()
    }, level)
    await look(2)
    await page.evaluate(() => game.flow.startGame())
    await look(6)
    await page.evaluate(() => void (game.levelup = true))
    await look(3)
  }
  await page.context().close()
  return most
}

/** Seconds until the picture is as fine as the screen again, after painting was so slow that it became coarser. */
export async function sharpness(chromium: Opened): Promise<number> {
  const page = await openGame(chromium, 'counter.ts', { viewport: { width: 500, height: 300 }, deviceScaleFactor: 2 })
  const becomes = (fine: boolean) => {
    const is = (wanted: boolean) => ((document.getElementById('canvas') as HTMLCanvasElement).width === 1000) === wanted
    return page.waitForFunction(is, fine)
  }
  await page.evaluate(() => void (measured.busy = 200))
  await becomes(false)
  await page.evaluate(() => void Object.assign(measured, { busy: 0, frames: 0, steady: true }))
  await becomes(true)
  const seconds = await page.evaluate(() => measured.frames / 60)
  await page.context().close()
  return seconds
}
