import { expect, test } from 'vitest'
import { getMobileOperatingSystem, isMobile } from './device.ts'

test.each([
  ['Mozilla/5.0 (Linux; Android 13; Pixel 7)', true, 'Android'],
  ['Mozilla/5.0 (iPad; CPU OS 16_0 like Mac OS X)', true, 'IOS'],
  ['an ipad in small letters', true, 'windows'],
  ['Mozilla/5.0 (X11; Linux x86_64)', false, 'windows'],
])('%s', (agent, mobile, system) => {
  expect([isMobile(agent), getMobileOperatingSystem(agent)]).toEqual([mobile, system])
})

test('a phone of a third kind names the others, but carries its mark', () => {
  expect(getMobileOperatingSystem('Mozilla/5.0 (Windows Phone 10.0; Android 6.0) like iPhone', true)).toBe('Android')
})
