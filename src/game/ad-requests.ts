// What the game asks of the advertisements.
export interface AdRequests {
  /** Loads one for later. */
  loadAd(kind: 'rewardvideo' | 'interstitial', autoShow: boolean): void
  /** Shows one. When a video for `levelup` begins, `levelupLockUnlock` unlocks the next level. */
  playAd(kind: 'rewardvideo' | 'interstitial', closeAction: 'levelup' | 'welcome'): void
}

/** Without advertisements the next level is unlocked at once. */
export const noAds = (game: { levelupLockUnlock(): void }): AdRequests => ({
  loadAd() {},
  playAd: (_, closeAction) => closeAction === 'levelup' && game.levelupLockUnlock(),
})
