import { expect, test } from 'vitest'
import { withTimeouts } from './ad-timeouts.ts'
import type { AdvertisementEvent, Advertisements, Hears } from './phone.ts'
import { withStandIn } from './stand-in.ts'

/** A source of advertisements that answers each request so, and writes down what it is asked. */
function source(name: string, answer: AdvertisementEvent, told: string[]) {
  let hears: Hears = () => {}
  const advertisements: Advertisements = {
    listen: (to) => void (hears = to),
    prepare(kind, { unit }) {
      told.push([name, 'prepares', unit].join(' ').trim())
      queueMicrotask(() => hears(answer, kind))
    },
    isReady: async () => answer === 'loaded',
    show: () => void told.push(`${name} shows`),
  }
  return { advertisements, says: (event: AdvertisementEvent) => hears(event, 'rewardvideo') }
}

test.each<[string, { unit: string; answer?: AdvertisementEvent; online?: boolean }, ...string[]]>([
  ['there is one', { unit: 'place' }, 'service prepares place', 'loaded', 'service shows', 'present', 'dismiss'],
  ['no place for any', { unit: '' }, 'card prepares', 'loaded', 'card shows', 'dismiss'],
  [
    'none to be had',
    { unit: 'place', answer: 'failed' },
    'service prepares place',
    'card prepares place',
    'loaded',
    'card shows',
    'dismiss',
  ],
  ['no network', { unit: '', online: false }, 'card prepares', 'failed', 'dismiss'],
])('the card stands in for an advertisement: %s', async (_, { unit, answer = 'loaded', online = true }, ...expected) => {
  const told: string[] = []
  const service = source('service', answer, told)
  const video = withStandIn(
    withTimeouts(service.advertisements),
    source('card', online ? 'loaded' : 'failed', told).advertisements,
  )
  video.listen((event) => told.push(event))
  video.prepare('rewardvideo', { unit, autoShow: false, forChildren: true })
  await new Promise(setImmediate)
  if (await video.isReady('rewardvideo')) video.show('rewardvideo')
  // That a video begins while the card is shown is no news. But the game always hears the end of one, or it might stay silent.
  service.says('present')
  service.says('dismiss')
  expect(told).toEqual(expected)
})
