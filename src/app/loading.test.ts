// The game loads in a browser, whatever comes of its files.
import { expect } from 'vitest'
import { test } from '../../testing/chromium-test.ts'

test('the percentage counts up to a painted stage', async ({ open }) => {
  const app = await open()
  await app.page.addInitScript(() => {
    const told = new Set<string>()
    Object.assign(window, { told })
    new MutationObserver(() => told.add(document.getElementById('progress_count')?.textContent ?? '')).observe(document, {
      subtree: true,
      childList: true,
      characterData: true,
    })
  })
  await app.start()
  const told = await app.page.evaluate(() => [...(window as unknown as { told: Set<string> }).told].filter(Boolean))
  expect([told[0], told.at(-1)]).toEqual(['Loading...', '100%'])
  expect(told.length).toBeGreaterThan(20)
})

test.for([
  ['first script', '**/index-*.js'],
  ['library', '**/game-loop-*.js'],
  ['loading worker', '**/loading-worker-*.js'],
])(
  'without its %s the page says so, and a tap tries again; pictures and sounds may be missing',
  async ([_, needed], { open }) => {
    const app = await open()
    const { page } = app
    await page.route(needed, (route) => route.abort(), { times: 1 })
    await page.route(/sounds\/W|images\/_0/, (route) => route.fulfill({ status: 404 }))
    await page.goto('.')
    await page.waitForFunction(() => /again/.test(document.getElementById('progress_count')!.textContent!))
    await page.mouse.click(200, 120)
    await app.started()
  },
)

test('a file that breaks off on its way, or whose server is busy, comes with the next try', async ({ open }) => {
  const app = await open()
  const [broken, came] = [new Set<string>(), new Set<string>()]
  await app.page.route(/sounds\/W|images\/_0/, (route) => {
    const url = route.request().url()
    if (broken.has(url)) came.add(url)
    broken.add(url)
    if (came.has(url)) return route.continue()
    return url.includes('sounds') ? route.abort() : route.fulfill({ status: 503 })
  })
  await app.start()
  expect(broken.size).toBeGreaterThan(9)
  expect(came).toEqual(broken)
})

test('where a page may make no sound, the game goes on without', async ({ open }) => {
  const app = await open()
  await app.page.addInitScript('delete window.AudioContext')
  await app.start()
})
