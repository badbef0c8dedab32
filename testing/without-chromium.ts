// Without a browser its tests are skipped. This says so at the end, where one sees it.
import { advice, findChromium } from './find-chromium.mjs'

export default () => () => {
  if (!findChromium()) console.error(`The browser tests were left out. ${advice}`)
}
