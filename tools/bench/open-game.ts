// Opens pages for the bench.
import type { BrowserContextOptions, Page } from 'playwright-core'
import { bundle } from '../../testing/bundle.ts'
import type { Opened } from '../../testing/chromium.ts'

/** On a busy machine everything takes long. */
export async function openPage({ open }: Opened, screen?: BrowserContextOptions): Promise<Page> {
  const page = await open(screen)
  page.setDefaultTimeout(600_000)
  return page
}
/** Opens the game with a script of ours in the page, and waits until its levels are read. */
export async function openGame(chromium: Opened, script: string, screen: BrowserContextOptions): Promise<Page> {
  const page = await openPage(chromium, { hasTouch: true, ...screen })
  await page.addInitScript(await bundle(new URL(script, import.meta.url)))
  await page.goto(chromium.url)
  const read = () => !!globalThis.game?.stage['library'].clip(game.plan.scene)
  await page.waitForFunction(read, undefined, { polling: 200 })
  return page
}
