// Opens the game with a script of ours in the page, and waits until its levels are read.
import type { BrowserContextOptions, Page } from 'playwright-core'
import { bundle } from '../../testing/bundle.ts'
import type { Opened } from '../../testing/chromium.ts'

export async function openGame({ open, url }: Opened, script: string, screen: BrowserContextOptions): Promise<Page> {
  const page = await open({ hasTouch: true, ...screen })
  await page.addInitScript(await bundle(new URL(script, import.meta.url)))
  await page.goto(url)
  const read = () => !!globalThis.game?.stage['library'].clip(game.plan.scene)
  await page.waitForFunction(read, undefined, { polling: 200, timeout: 120_000 })
  return page
}
