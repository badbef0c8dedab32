import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { withTimeouts } from './ad-timeouts.ts'
import type { AdvertisementEvent, Hears } from './phone.ts'

beforeEach(() => void vi.useFakeTimers())
afterEach(() => void vi.useRealTimers())

/** A service that only sends these events after it was asked to show a video, and what the game hears within a minute. */
function shown(says: AdvertisementEvent[], touch = false): string[] {
  const heard: string[] = []
  let hears: Hears = () => {}
  const video = withTimeouts({
    listen: (to) => void (hears = to),
    prepare: () => {},
    isReady: async () => true,
    show(kind) {
      for (const event of says) setTimeout(() => hears(event, kind), 100)
    },
  })
  video.listen((event) => heard.push(event))
  video.show('rewardvideo')
  vi.advanceTimersByTime(60_000)
  if (touch) video.touched()
  return heard
}

test.each<[string, AdvertisementEvent[], boolean, AdvertisementEvent[]]>([
  ['as it should', ['will present', 'present', 'dismiss'], true, ['will present', 'present', 'dismiss']],
  ['never begins', [], false, ['present', 'dismiss']],
  ['announced, but never begins', ['will present'], false, ['will present', 'present', 'dismiss']],
  ['plays for a minute', ['present'], false, ['present']],
  ['gone without a word', ['present'], true, ['present', 'dismiss']],
])('an advertisement ends: %s', (_, says, touch, heard) => {
  expect(shown(says, touch)).toEqual(heard)
})
