// What the game asks of advertisements, and of the buttons that lead elsewhere.
export const links = ['BtnFacebook', 'BtnYouTube', 'BtnBrand', 'moreBtn', 'fullScreenBtn', 'makerURL'] as const
export type Link = (typeof links)[number]

export interface Offers {
  /** Has one ready for later. */
  loadAd(kind: 'rewardvideo' | 'interstitial', autoShow: boolean): void
  /** Shows one. When a video for `levelup` begins, the game's `levelupLockUnlock` opens the way on. */
  playAd(kind: 'rewardvideo' | 'interstitial', closeAction: 'levelup' | 'welcome'): void
  /** Gives the links of the screen that is shown now their looks, or takes them away. */
  allBtnName(): void
  toogleFullScreenBtn(): void
  allBtnLinks(link: Link): void
}

/** Without advertisements the way on is open at once. */
export const noOffers = (game: { levelupLockUnlock(): void }): Offers => ({
  loadAd() {},
  playAd: (_, closeAction) => closeAction === 'levelup' && game.levelupLockUnlock(),
  allBtnName() {},
  toogleFullScreenBtn() {},
  allBtnLinks() {},
})
