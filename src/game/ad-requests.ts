// What the game asks of advertisements.
export interface AdRequests {
  /** Has one ready for later. */
  loadAd(kind: 'rewardvideo' | 'interstitial', autoShow: boolean): void
  /** Shows one. When a video for `levelup` begins, the game's `levelupLockUnlock` opens the way on. */
  playAd(kind: 'rewardvideo' | 'interstitial', closeAction: 'levelup' | 'welcome'): void
}

/** Without advertisements the way on is open at once. */
export const noAds = (game: { levelupLockUnlock(): void }): AdRequests => ({
  loadAd() {},
  playAd: (_, closeAction) => closeAction === 'levelup' && game.levelupLockUnlock(),
})
