// Real taps lead through the game.
import { createServer } from 'node:http'
import type { AddressInfo } from 'node:net'
import type { BrowserContextOptions, Page } from 'playwright-core'
import sharp from 'sharp'
import { afterAll, beforeAll, expect, test, vi } from 'vitest'
import { type Opened, openChromium } from '../../testing/chromium.ts'
import type { Game } from '../game/game.ts'

vi.setConfig({ testTimeout: 120_000, hookTimeout: 60_000 })
let chromium: Opened
beforeAll(async () => void (chromium = await openChromium()))
afterAll(() => chromium?.close())

declare global {
  var game: Game
}
/** Where a button of the screen on top is in the window, once it rests: on its way it can't be hit for sure. */
const where = (page: Page, name: string) =>
  page.evaluate(async (button) => {
    const place = () => {
      const found = (game.stage.root.things[0] as Game['currentScreen'])?.find(button)
      const at = found?.visible && !found.deaf ? found.toStage(0, 0) : undefined
      // A board rests above the stage, too, until all its pictures are there.
      return at && at.y > 0 ? at : undefined
    }
    const at = place()
    for (let painted = 0; painted < 6; painted++) {
      await new Promise(requestAnimationFrame)
      const now = place()
      if (!at || now?.x !== at.x || now.y !== at.y) return undefined
    }
    const { x, y, width, height } = document.getElementById('canvas')!.getBoundingClientRect()
    return at && { x: x + (at.x / 800) * width, y: y + (at.y / 480) * height }
  }, name)
/** Taps a button as soon as it is there and rests. */
async function tap(page: Page, name: string): Promise<void> {
  for (let tries = 0; tries < 200; tries++) {
    const at = await where(page, name)
    if (!at) continue
    if (await page.evaluate(() => navigator.maxTouchPoints > 0)) return page.touchscreen.tap(at.x, at.y)
    return page.mouse.click(at.x, at.y)
  }
  throw new Error(`${name} never comes to rest`)
}

const windows: [string, BrowserContextOptions][] = [
  ['phone', { viewport: { width: 844, height: 390 }, hasTouch: true, userAgent: 'Mozilla/5.0 (Linux; Android 13) Mobile' }],
  ['tablet', { viewport: { width: 1024, height: 768 }, hasTouch: true, userAgent: 'Mozilla/5.0 (iPad; CPU OS 16_0)' }],
  ['desktop', { viewport: { width: 1280, height: 800 } }],
]
/** Opens the game, and gathers what goes wrong in it and what it asks of strangers. */
async function begin(options: BrowserContextOptions) {
  const page = await chromium.open(options)
  const errors: string[] = []
  page.on('pageerror', ({ message }) => errors.push(message))
  page.on('request', (request) => {
    const url = request.url()
    if (!url.startsWith(chromium.url) || url.includes('TabImages')) errors.push(url)
  })
  await page.addInitScript(`addEventListener('pomsy', ({ detail }) => { globalThis.game = detail })`)
  await page.addInitScript(`localStorage.old = 'from the last time'`)
  await page.goto(chromium.url)
  await page.waitForFunction(() => document.getElementById('preloader_pomsy')!.hidden)
  const push = async (...names: string[]) => {
    for (const name of names) await tap(page, name)
  }
  const finish = async () => {
    await push('BtnStart')
    await page.waitForFunction(() => game.currentStep)
    await page.evaluate(() => void (game.levelup = true))
  }
  return { page, errors, push, finish }
}

test.concurrent.each(windows)('every button does its work on a %s', async (_, options) => {
  const { page, errors, push, finish } = await begin(options)
  await push('BtnSetting', 'BtnSound', 'BtnInstruction', 'BtnBack', 'BtnSetting', 'BtnCredit', 'BtnBack', 'BtnPlay')
  expect(await page.evaluate(() => game.loudness.isSound)).toBe(false)
  await finish()
  await push('mc.BtnReplay')
  await page.waitForFunction(() => game.stage.root.things.length === 1)
  await page.evaluate(() => void (game.levelup = true))
  await push('mc.BtnHome', 'BtnPlay')
  await finish()
  await page.evaluate(() => void (game.currentLevel = game.plans.length))
  await page.waitForFunction(() => game.stage.root.things.length === 2)
  await page.evaluate(() => game.levelupLockUnlock())
  await push('mc.BtnNext', 'BtnPlayAgain')
  await page.waitForFunction(() => game.currentScreen?.find('BtnPlay'))
  expect(errors).toEqual([])
})

test.concurrent('the locked way on leads through an advertisement to the next page', async () => {
  const { page, errors, push, finish } = await begin(windows[0][1])
  expect(await page.evaluate(() => localStorage.length)).toBe(0)
  const silent = () => page.evaluate(() => game.sounds.player.muted)
  await push('BtnPlay')
  await finish()
  await push('mc.BtnNext')
  const close = page.getByLabel('Close')
  await close.waitFor()
  expect(await silent()).toBe(true)
  await close.tap()
  await close.waitFor({ state: 'detached' })
  await push('mc.BtnNext')
  await page.waitForFunction(() => game.currentScreen?.find('BtnStart') && game.currentScreen.frame === 1)
  expect([await silent(), errors]).toEqual([false, []])
})

test.concurrent('a link that is a mere picture has it from the usual place, or from any other site', async () => {
  const picture = (background: string) =>
    sharp({ create: { width: 152, height: 148, channels: 3, background } })
      .png()
      .toBuffer()
  const [red, blue] = await Promise.all([picture('#f00'), picture('#00f')])
  const site = createServer((_, answer) => answer.end(blue)).listen(0, '127.0.0.1')
  const { page } = await begin({ viewport: { width: 800, height: 480 } })
  await page.route('**/TabImages/amazon_img.png', (route) => route.fulfill({ body: red }))
  const follow = (wish: object) =>
    page.evaluate((wished) => {
      Object.assign(game.links.promotion, wished)
      game.createWelcome()
    }, wish)
  const clip = { x: 114, y: 35, width: 1, height: 1 }
  const colour = async () =>
    [
      ...(await sharp(await page.screenshot({ clip }))
        .raw()
        .toBuffer()),
    ].slice(0, 3)
  await follow({ showLink: false })
  await expect.poll(colour, { timeout: 20_000 }).toEqual([255, 0, 0])
  await follow({ btn2Img: `http://127.0.0.1:${(site.address() as AddressInfo).port}/` })
  await expect.poll(colour, { timeout: 20_000 }).toEqual([0, 0, 255])
  site.close()
})
