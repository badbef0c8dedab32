// Asks the services once which links the screens show. Nothing waits for the answers, and texts in them are never run or
// shown as HTML.
import { type Promotion, usualIcons } from '../game/links.ts'
import { settings } from './settings.ts'

type Answer = Record<string, unknown>
type Icons = 'btn1Img' | 'btn2Img'

/** What the first service says about each link: whether it is shown, the address of its icon, and where it leads. */
const wanted = [
  ...['fb_Link', 'youtube_Link', 'brandlogo_Link', 'circlelogo_Link', 'brand_left_logo'],
  ...['amazon_logo', 'playstore_logo', 'ios_logo', 'amazon_logo_without_link', 'ios_logo_without_link'],
]
const addresses = [
  ...['facebook_icon_link', 'youtube_icon_link', 'amazon_icon_link', 'playstore_icon_link', 'ios_icon_link'],
  ...['facebook_link', 'youtube_link', 'amazon_link', 'playstore_link', 'ios_link'],
  ...['brand_link', 'maker_link', 'baby_pomsy_link'],
]
/** Everything that the services have said. Most of it isn't used, because the links lead nowhere yet. */
export const said: Answer = {}
function keep(answer: Answer): void {
  for (const key of wanted) said[key] = answer[key]
  for (const key of addresses) said[key] = address(answer[key])
}

/** Which icon of the answer each button shows: the first row whose flags match decides. */
const choices: Record<Icons, [flags: Answer, icon: string][]> = {
  btn1Img: [
    [{ fb_Link: 'true' }, 'facebook_icon_link'],
    [{ ios_logo: 'true' }, 'ios_icon_link'],
    [{ ios_logo: 'false', playstore_logo: 'true' }, 'playstore_icon_link'],
  ],
  btn2Img: [
    [{ youtube_Link: 'true' }, 'youtube_icon_link'],
    [{ amazon_logo: 'true' }, 'amazon_icon_link'],
    [{ amazon_logo: 'false', playstore_logo: 'true' }, 'playstore_icon_link'],
  ],
}
function chooseIcon(promotion: Promotion, button: Icons): void {
  const choice = choices[button].find(([flags]) => Object.keys(flags).every((flag) => flags[flag] === said[flag]))
  if (choice) promotion[button] = said[choice[1]] as string | undefined
}
/** An address on the web, or one of the usual icons; empty for the default. */
function address(value: unknown): string | undefined {
  const known = typeof value === 'string' && (['', ...usualIcons].includes(value) || /^https?:\/\//i.test(value))
  return known ? value : undefined
}

const codes = new Map<unknown, boolean>([
  ...['0', 0, false].map((code) => [code, true] as const),
  ...['1', 1, true].map((code) => [code, false] as const),
])

export async function checkLinkStatus(promotion: Promotion, domain: string, services = settings.services): Promise<void> {
  if (!services) return
  try {
    const links = await fetch(`${services}/check_access/check_link.php?domain_name=${domain}`)
    const answer: Answer | null = links.status === 200 ? await links.json() : null
    if (answer === null) return
    keep(answer)
    chooseIcon(promotion, 'btn1Img')
    chooseIcon(promotion, 'btn2Img')
    const url = answer['web_url']
    console.log('CUrrent URL --', url)
    const body = new URLSearchParams({ url: typeof url === 'string' ? url : '' })
    const text = await fetch(`${services}/check_access/check_adstext.php`, { method: 'POST', body })
    if (!text.ok) return
    const { adcode, ads_image } = await text.json()
    Object.assign(said, { adcode, ads_image: address(ads_image) })
    promotion.showLink = codes.get(adcode) ?? promotion.showLink
  } catch {
    // If there is no answer, or one that can't be read, nothing changes.
  }
}
