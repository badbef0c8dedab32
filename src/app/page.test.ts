// What only a browser can show.
import type { Page } from 'playwright-core'
import { afterAll, afterEach, beforeAll, expect, test, vi } from 'vitest'
import { type Opened, openChromium } from '../../testing/chromium.ts'

vi.setConfig({ testTimeout: 60_000, hookTimeout: 60_000 })
let chromium: Opened
beforeAll(async () => void (chromium = await openChromium()))
afterEach(() => chromium.closePages())
afterAll(() => chromium?.close())

const wide = { width: 800, height: 480 }
const started = (page: Page) => page.waitForFunction(() => document.getElementById('preloader_pomsy')!.hidden)
const state = (page: Page) =>
  page.evaluate(() => {
    const rect = (id: string) => {
      const { x, y, width, height } = document.getElementById(id)!.getBoundingClientRect()
      return [x, y, width, height]
    }
    const seen = (id: string) => document.getElementById(id)!.checkVisibility({ visibilityProperty: true })
    return { canvas: seen('canvas') && rect('canvas'), hint: seen('portraitHint') }
  })
const hide = (page: Page, hidden: boolean) =>
  page.evaluate((value) => {
    Object.defineProperty(document, 'hidden', { configurable: true, value })
    document.dispatchEvent(new Event('visibilitychange'))
  }, hidden)
/** How red the stage is, at a grid of points. */
const reds = (page: Page) =>
  page.evaluate(() => {
    const canvas = document.getElementById('canvas') as HTMLCanvasElement
    const small = Object.assign(document.createElement('canvas'), { width: 40, height: 24 }).getContext('2d')!
    small.drawImage(canvas, 0, 0, 40, 24)
    return [...small.getImageData(0, 0, 40, 24).data].filter((_, i) => i % 4 === 0)
  })
/** How many of the points aren't white. */
const painted = async (page: Page) => (await reds(page)).filter((red) => red < 250).length

test('the percentage counts up to a painted stage', async () => {
  const page = await chromium.open({ viewport: wide })
  await page.addInitScript(() => {
    const told = new Set<string>()
    Object.assign(window, { told })
    new MutationObserver(() => told.add(document.getElementById('progress_count')?.textContent ?? '')).observe(document, {
      subtree: true,
      childList: true,
      characterData: true,
    })
  })
  await page.goto(chromium.url)
  await started(page)
  const told = await page.evaluate(() => [...(window as unknown as { told: Set<string> }).told].filter(Boolean))
  expect([told[0], told.at(-1)]).toEqual(['Loading...', '100%'])
  expect(told.length).toBeGreaterThan(20)
  expect(await painted(page)).toBeGreaterThan(50)
})

test('every window shows the stage, and only an upright one asks to be turned', async () => {
  const page = await chromium.open({ viewport: { width: 390, height: 844 } })
  await page.goto(chromium.url)
  await started(page)
  expect(await state(page)).toEqual({ canvas: false, hint: true })
  // Resting on the lower edge, in the middle.
  for (const [width, height, canvas] of [
    [844, 390, [97, 0, 650, 390]],
    [800, 800, [0, 320, 800, 480]],
    [800, 801, false],
    [1280, 720, [40, 0, 1200, 720]],
  ] as const) {
    await page.setViewportSize({ width, height })
    await page.waitForTimeout(250)
    expect([width, height, await state(page)]).toEqual([width, height, { canvas, hint: !canvas }])
  }
})

test('a phone is filled to its edges, until it leaves the full screen', async () => {
  const userAgent = 'Mozilla/5.0 (Linux; Android 13) Mobile'
  const page = await chromium.open({ viewport: { width: 844, height: 390 }, deviceScaleFactor: 3, hasTouch: true, userAgent })
  await page.goto(chromium.url)
  await started(page)
  expect(await state(page)).toEqual({ canvas: [0, 0, 844, 390], hint: false })
  expect(await page.evaluate(() => (document.getElementById('canvas') as HTMLCanvasElement).width)).toBe(2532)
  await page.evaluate(() => document.dispatchEvent(new Event('fullscreenchange')))
  await page.waitForTimeout(250)
  expect((await state(page)).canvas).toEqual([97, 0, 650, 390])
})

test('the old screen fades over the new one, and is gone', async () => {
  const page = await chromium.open({ viewport: wide })
  await page.goto(chromium.url)
  await started(page)
  // However slow the machine is: both changes are noticed.
  const changes = page.evaluate(
    () =>
      new Promise((done) => {
        const box = document.getElementById('animation_container')!
        const counts: number[] = []
        new MutationObserver(() => {
          if (counts.push(box.querySelectorAll('canvas').length) === 2) done(counts)
        }).observe(box, { childList: true })
      }),
  )
  await page.mouse.click(402, 374)
  expect(await changes).toEqual([2, 1])
})

test('a hidden page is silent and pauses the level, until a touch on the words', async () => {
  const page = await chromium.open({ viewport: wide, hasTouch: true })
  await page.addInitScript(() => {
    const connect = AudioNode.prototype.connect as (this: AudioNode, to: AudioNode) => AudioNode
    AudioNode.prototype.connect = function (this: AudioNode, to: AudioNode) {
      if (to === this.context.destination) {
        const ear = new AnalyserNode(this.context, { fftSize: 8192 })
        connect.call(this, ear)
        Object.assign(window, { ear })
      }
      return connect.call(this, to)
    } as typeof AudioNode.prototype.connect
    // As strict as some tablets: nothing but the end of a touch lets the page sound.
    let allowed = false
    const { resume } = AudioContext.prototype
    const state = Object.getOwnPropertyDescriptor(BaseAudioContext.prototype, 'state')!.get!
    AudioContext.prototype.resume = async function () {
      allowed ||= event?.type === 'touchend'
      if (allowed) await resume.call(this)
    }
    Object.defineProperty(AudioContext.prototype, 'state', {
      get() {
        return allowed ? state.call(this) : 'suspended'
      },
    })
  })
  await page.goto(chromium.url)
  await started(page)
  const now = async () => {
    const heard = await page.evaluate(async () => {
      const { ear } = window as unknown as { ear: AnalyserNode }
      await new Promise((done) => setTimeout(done, 400))
      const wave = new Float32Array(ear.fftSize)
      ear.getFloatTimeDomainData(wave)
      return ear.context.state === 'running' && Math.max(...wave) > 0.003
    })
    return [heard ? 'heard' : 'silent', (await page.locator('#tap').isVisible()) ? 'paused' : 'playing']
  }
  const tap = (x: number, y: number) => page.touchscreen.tap(x, y)
  const tapBesideHand = async (x: number, y: number) => {
    const glass = await page.context().newCDPSession(page)
    const [hand, finger] = [
      { id: 0, x: 90, y: 300 },
      { id: 1, x, y },
    ]
    await glass.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: [hand] })
    await glass.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: [hand, finger] })
    await glass.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [finger] })
  }
  const steps: [string, () => Promise<unknown>, ...string[]][] = [
    ['welcome', () => tap(5, 5), 'heard', 'playing'],
    ['hidden', () => hide(page, true), 'silent', 'playing'],
    ['shown', () => hide(page, false), 'heard', 'playing'],
    ['play', () => tap(402, 374), 'heard', 'playing'],
    ['start', () => tap(751, 434), 'heard', 'playing'],
    ['level hidden', () => hide(page, true), 'silent', 'paused'],
    ['level shown', () => hide(page, false), 'silent', 'paused'],
    ['words', () => tapBesideHand(400, 440), 'heard', 'playing'],
  ]
  const found = []
  for (const [step, does] of steps) {
    await does()
    found.push([step, ...(await now())])
  }
  expect(found).toEqual(steps.map(([step, , ...state]) => [step, ...state]))
})

test.each([
  ['tells of it', `document.getElementById('canvas').dispatchEvent(new Event('contextrestored'))`],
  ['is silent', `document.dispatchEvent(new Event('visibilitychange'))`],
])('what a phone that %s takes from the game in the back is painted anew', async (manner, returns) => {
  const page = await chromium.open({ viewport: wide })
  if (manner === 'is silent') await page.addInitScript('delete HTMLElement.prototype.oncontextrestored')
  await page.addInitScript(() => {
    const canvases: HTMLCanvasElement[] = []
    const make = document.createElement.bind(document)
    document.createElement = (tag: string) => {
      const made = make(tag)
      if (made instanceof HTMLCanvasElement) canvases.push(made)
      return made
    }
    Object.assign(window, { canvases })
  })
  await page.goto(chromium.url)
  await started(page)
  await page.waitForTimeout(500)
  const before = await reds(page)
  await page.evaluate(() => {
    const { canvases } = window as unknown as { canvases: HTMLCanvasElement[] }
    for (const canvas of canvases) canvas.getContext('2d')!.clearRect(0, 0, canvas.width, canvas.height)
  })
  await page.evaluate(returns)
  await page.waitForTimeout(500)
  const changed = (await reds(page)).filter((red, i) => Math.abs(red - before[i]) > 40)
  // Somebody always moves.
  expect(changed.length).toBeLessThan(before.length / 6)
})

test.each([
  ['first script', '**/index-*.js'],
  ['library', '**/game-loop-*.js'],
  ['loading worker', '**/loading-worker-*.js'],
])('without its %s the page says so, and a tap tries again; pictures and sounds may be missing', async (_, needed) => {
  const page = await chromium.open({ viewport: wide })
  await page.route(needed, (route) => route.abort(), { times: 1 })
  await page.route(/sounds\/W|images\/_0/, (route) => route.fulfill({ status: 404 }))
  await page.goto(chromium.url)
  await page.waitForFunction(() => /again/.test(document.getElementById('progress_count')!.textContent!))
  await page.mouse.click(400, 240)
  await started(page)
  expect(await painted(page)).toBeGreaterThan(50)
})

test('a file that breaks off on its way, or whose server is busy, comes with the next try', async () => {
  const page = await chromium.open({ viewport: wide })
  const [broken, came] = [new Set<string>(), new Set<string>()]
  await page.route(/sounds\/W|images\/_0/, (route) => {
    const url = route.request().url()
    if (broken.has(url)) came.add(url)
    broken.add(url)
    if (came.has(url)) return route.continue()
    return url.includes('sounds') ? route.abort() : route.fulfill({ status: 503 })
  })
  await page.goto(chromium.url)
  await started(page)
  expect(broken.size).toBeGreaterThan(9)
  expect(came).toEqual(broken)
})

test('where a page may make no sound, the game goes on without', async () => {
  const page = await chromium.open({ viewport: wide })
  await page.addInitScript('delete window.AudioContext')
  await page.goto(chromium.url)
  await started(page)
  expect(await painted(page)).toBeGreaterThan(50)
})

test('a finger on the stage only plays: it brings up nothing of the tablet, and moves no page', async () => {
  const page = await chromium.open({ viewport: wide, hasTouch: true })
  await page.goto(chromium.url)
  await started(page)
  const habits = ['touchstart', 'touchmove', 'contextmenu', 'dragstart', 'wheel']
  const kept = await page.evaluate((events) => {
    const begin = (habit: string) => new Event(habit, { bubbles: true, cancelable: true })
    return events.filter((habit) => document.getElementById('canvas')!.dispatchEvent(begin(habit)))
  }, habits)
  expect(kept).toEqual([])
})
