// Real taps lead through the game.
import type { Page } from 'playwright-core'
import { afterAll, beforeAll, expect, test, vi } from 'vitest'
import { type Opened, openChromium } from '../../tools/kit/chromium.ts'
import type { Game } from '../controller/game.ts'

vi.setConfig({ testTimeout: 60_000, hookTimeout: 60_000 })
let chromium: Opened
beforeAll(async () => void (chromium = await openChromium()))
afterAll(() => chromium?.close())

declare global {
  var game: Game
}
/** Taps a button as soon as it is there and rests. */
async function tap(page: Page, name: string): Promise<void> {
  const where = () =>
    page.evaluate((button) => {
      const screen = game.stage.root.things[0]
      const at = (screen as Game['currentScreen'])?.find(button)?.toStage(0, 0)
      return at && { x: Math.round(at.x), y: Math.round(at.y) }
    }, name)
  let at = await where()
  await expect
    .poll(
      async () => {
        const before = at
        at = await where()
        return at && at.y > 0 && at.y === before?.y
      },
      { timeout: 20_000, interval: 100 },
    )
    .toBe(true)
  await page.touchscreen.tap(at!.x, at!.y)
}

test('from the welcome screen into a level and back', async () => {
  const page = await chromium.open({ viewport: { width: 800, height: 480 }, hasTouch: true })
  await page.addInitScript(`addEventListener('pomsy', ({ detail }) => { globalThis.game = detail })`)
  await page.goto(chromium.url)
  await page.waitForFunction(() => document.getElementById('preloader_pomsy')!.hidden)
  await tap(page, 'BtnPlay')
  await tap(page, 'BtnStart')
  await page.waitForFunction(() => game.currentStep)
  await page.evaluate(() => void (game.levelup = true))
  await tap(page, 'mc.BtnHome')
  await page.waitForFunction(() => !game.currentStep && game.currentScreen?.find('BtnPlay'))
})
