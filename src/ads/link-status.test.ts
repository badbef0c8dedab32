import { createServer, type ServerResponse } from 'node:http'
import type { AddressInfo } from 'node:net'
import { text } from 'node:stream/consumers'
import { afterAll, beforeAll, expect, test, vi } from 'vitest'
import type { Promotion } from '../game/links.ts'
import { checkLinkStatus, said } from './link-status.ts'

type Answer = { says?: unknown; status?: number; after?: number } | 'never'

/** What the two services answer, and what they were asked. */
let answers: Answer[] = []
let asked: string[] = []
const server = createServer(async (request, response) => {
  asked.push(`${request.method} ${request.url} ${await text(request)}`.trim())
  answer(response, answers.shift()!)
})
function answer(response: ServerResponse, how: Answer): void {
  if (how === 'never') return
  const { says, status = 200, after = 0 } = how
  response.statusCode = status
  setTimeout(() => response.end(typeof says === 'string' ? says : JSON.stringify(says)), after)
}
let address = ''
beforeAll(async () => {
  vi.spyOn(console, 'log').mockImplementation(() => {})
  await new Promise<void>((done) => server.listen(0, '127.0.0.1', done))
  address = `http://127.0.0.1:${(server.address() as AddressInfo).port}`
})
afterAll(() => {
  server.closeAllConnections()
  server.close()
})

const fresh = { showLink: true }
const [fb, apple, play, tube] = ['https://a.b/fb.png', 'http://a.b/ios.png', 'HTTPS://a.b/gp.png', 'https://a.b/yt.png']
const icons = { facebook_icon_link: fb, ios_icon_link: apple, playstore_icon_link: play, youtube_icon_link: tube }
const usual = '../TabImages/amazon_img.png'

test.each<[string, object, Partial<Promotion>]>([
  ['nothing wished for', icons, {}],
  [
    'a site before a store',
    { ...icons, fb_Link: 'true', ios_logo: 'true', youtube_Link: 'true' },
    { btn1Img: fb, btn2Img: tube },
  ],
  ['one store', { ...icons, ios_logo: 'true', amazon_logo: 'true', amazon_icon_link: '' }, { btn1Img: apple, btn2Img: '' }],
  [
    'the other store',
    { ...icons, ios_logo: 'false', amazon_logo: 'false', playstore_logo: 'true' },
    { btn1Img: play, btn2Img: play },
  ],
  ['only the texts count', { ...icons, fb_Link: true, ios_logo: 1, playstore_logo: 'true' }, {}],
  ['an icon is missing', { ios_logo: 'true' }, { btn1Img: undefined }],
  ['a usual place', { amazon_logo: 'true', amazon_icon_link: usual }, { btn2Img: usual }],
  ...['javascript:alert(1)', '<img src=x onerror=alert(1)>', 'data:image/svg+xml,<svg/>', '../TabImages/other.png', 7, [fb]].map(
    (icon): [string, object, Partial<Promotion>] => [
      `no address: ${icon}`,
      { fb_Link: 'true', facebook_icon_link: icon },
      { btn1Img: undefined },
    ],
  ),
])('icons: %s', async (_, says, then) => {
  answers = [{ says }, { says: {} }]
  const before = { showLink: true, btn1Img: 'as before', btn2Img: 'as before' }
  const promotion: Promotion = { ...before }
  await checkLinkStatus(promotion, 'site', address)
  expect(promotion).toEqual({ ...before, ...then })
})

const links = { says: { fb_Link: 'true', facebook_icon_link: fb, web_url: 'https://a.b/?c=d&e=ü' } }
const [first, second] = ['GET /check_access/check_link.php?domain_name=site', 'POST /check_access/check_adstext.php url=']
const both = [first, `${second}https%3A%2F%2Fa.b%2F%3Fc%3Dd%26e%3D%C3%BC`]

// What the services answer, what the game then knows, and what the services were asked.
test.each<[string, Answer[], Promotion, string[]]>([
  ['links off', [links, { says: { adcode: '1' } }], { showLink: false, btn1Img: fb }, both],
  ['links off, as a number', [links, { says: { adcode: 1 } }], { showLink: false, btn1Img: fb }, both],
  ['links on', [links, { says: { adcode: '0' } }], { showLink: true, btn1Img: fb }, both],
  ['neither', [links, { says: { adcode: '2' } }], { showLink: true, btn1Img: fb }, both],
  [
    'late',
    [
      { ...links, after: 300 },
      { says: { adcode: '1' }, after: 300 },
    ],
    { showLink: false, btn1Img: fb },
    both,
  ],
  ['no page told', [{ says: {} }, { says: { adcode: '1' } }], { showLink: false }, [first, second]],
  ['a page that is no text', [{ says: { web_url: {} } }, { says: {} }], fresh, [first, second]],
  ['no object', [{ says: 5 }, { says: {} }], fresh, [first, second]],
  ['null', [{ says: null }], fresh, [first]],
  ['a page instead of data', [{ says: '<html>' }], fresh, [first]],
  ['another status', [{ ...links, status: 201 }], fresh, [first]],
  ['an error instead of a text', [links, { says: { adcode: '1' }, status: 500 }], { showLink: true, btn1Img: fb }, both],
  ['a text that is none', [links, { says: 'no' }], { showLink: true, btn1Img: fb }, both],
])('answers: %s', async (_, says, then, were) => {
  answers = says
  asked = []
  const promotion: Promotion = { ...fresh }
  await checkLinkStatus(promotion, 'site', address)
  expect([promotion, asked]).toEqual([then, were])
})

test('unused answers are kept, too: only known fields, and only valid addresses', async () => {
  const links = {
    maker_link: 'https://a.b/',
    brand_link: 'javascript:alert(1)',
    ios_logo_without_link: 'true',
    more: 'https://a.b/',
  }
  answers = [{ says: links }, { says: { ads_image: 'https://a.b/ad.png' } }]
  await checkLinkStatus({ ...fresh }, 'site', address)
  const found = Object.fromEntries(Object.entries(said).filter(([, value]) => value !== undefined))
  expect(found).toEqual({ maker_link: 'https://a.b/', ios_logo_without_link: 'true', ads_image: 'https://a.b/ad.png' })
})

test('a service that never answers changes nothing, and without an address none is asked', async () => {
  answers = ['never']
  asked = []
  const promotion: Promotion = { ...fresh }
  const answered = vi.fn()
  void checkLinkStatus(promotion, 'site', address).then(answered)
  await expect.poll(() => asked).toEqual([first])
  await new Promise((done) => setTimeout(done, 300))
  expect([answered.mock.calls.length, promotion]).toEqual([0, fresh])

  const send = vi.spyOn(globalThis, 'fetch')
  await checkLinkStatus(promotion, 'site', '')
  expect(send).not.toHaveBeenCalled()
  // The service doesn't answer.
  await checkLinkStatus(promotion, 'site', 'http://127.0.0.1:1')
  expect(promotion).toEqual(fresh)
})
