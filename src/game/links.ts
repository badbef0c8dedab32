// The buttons that lead elsewhere, the same ones on every screen: shown, hidden and offered as the services wish.
import type { Clip } from '../engine/clip.ts'

export const links = ['BtnFacebook', 'BtnYouTube', 'BtnBrand', 'moreBtn', 'fullScreenBtn', 'makerURL'] as const
export type Link = (typeof links)[number]

/** Where a site that shows the game may keep pictures for the first two. */
export const usualIcons = ['../TabImages/apple_img.png', '../TabImages/amazon_img.png']

/** What the services say of them. It may change at any time; the next screen follows it. */
export type Promotion = {
  showLink: boolean
  /** Where the pictures on the first two are; empty for the usual ones, nothing for none. */
  btn1Img?: string
  btn2Img?: string
}

/** The library's pictures in whose stead others can be shown. */
export type Icon = 'fb' | 'utube'
export type ShowIcon = (icon: Icon, address?: string) => void

export class Links {
  promotion: Promotion = { showLink: true }

  constructor(private readonly showIcon: ShowIcon = () => {}) {}

  /** Sets up the links of a screen. One that was hidden stays hidden as long as the screen lives. */
  allBtnName(screen: Clip): void {
    const { showLink, btn1Img, btn2Img } = this.promotion
    // Few sites have the usual pictures: nobody asks for them while they wouldn't be seen.
    const [first, second] = showLink ? [] : usualIcons
    this.showIcon('fb', btn1Img === '' ? first : btn1Img)
    this.showIcon('utube', btn2Img === '' ? second : btn2Img)
    for (const link of links) {
      const button = screen.find(link)
      if (!button || link === 'fullScreenBtn') continue
      // With the links on, only the name of the maker is offered; with them off, the others are mere pictures.
      const offered = link === 'BtnBrand' || link === 'makerURL'
      button.deaf = !showLink || !offered
      if (link === 'BtnFacebook' || (showLink && !offered)) button.visible = false
    }
  }
  toogleFullScreenBtn(screen: Clip): void {
    const button = screen.find('fullScreenBtn')
    if (button) button.visible = false
  }
  /** None of them opens anything. */
  allBtnLinks(_link: Link): void {}
}
