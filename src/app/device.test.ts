import { expect, test } from 'vitest'
import { agentOf, getMobileOperatingSystem, isMobile } from './device.ts'

const macintosh = 'Mozilla/5.0 (Macintosh; Intel Mac OS X 10_15_7) Version/17.4 Safari/605.1.15'
test.each([
  ['Mozilla/5.0 (Linux; Android 13; Pixel 7)', 5, true, 'Android'],
  ['Mozilla/5.0 (iPad; CPU OS 12_0 like Mac OS X)', 5, true, 'IOS'],
  [macintosh, 5, true, 'IOS'],
  [macintosh, 0, false, 'windows'],
  ['an ipad in small letters', 5, true, 'windows'],
  ['Mozilla/5.0 (X11; Linux x86_64)', 10, false, 'windows'],
])('%s with %i fingers', (userAgent, maxTouchPoints, mobile, system) => {
  const agent = agentOf({ userAgent, maxTouchPoints })
  expect([isMobile(agent), getMobileOperatingSystem(agent)]).toEqual([mobile, system])
})

test('a Windows phone names the others, but has a mark of its own', () => {
  expect(getMobileOperatingSystem('Mozilla/5.0 (Windows Phone 10.0; Android 6.0) like iPhone', true)).toBe('Android')
})
