// Measures the silence between pieces of music, while a robot hurries through all screens.
import { bundle } from '../../testing/bundle.ts'
import type { Opened } from '../../testing/chromium.ts'
import { openPage } from './open-game.ts'

/** The longest silence between two pieces, in milliseconds. */
export async function musicHole(chromium: Opened): Promise<number> {
  const page = await openPage(chromium, { viewport: { width: 400, height: 240 } })
  await page.addInitScript(await bundle(new URL('listener.ts', import.meta.url)))
  await page.goto(chromium.url)
  // Browsers only allow sound after a touch.
  await page.mouse.click(5, 5)
  await page.waitForFunction(() => heard.done)
  // Includes the last change of music.
  await page.waitForTimeout(2000)
  const silence = await page.evaluate(() => heard.silence)
  if (silence === undefined) throw new Error('no music is heard at all')
  await page.context().close()
  return silence
}
