// What the publisher fills in. Whatever is left empty is asked of nobody.
export const settings = {
  /** The places for advertisements, as their service calls them. */
  adunitid: { interstitial: '', rewardvideo: '' },
  /** The address of the services that know which links to show, without a slash at its end. */
  services: '',
  /** Counts as the page that shows the game where that doesn't tell its address. */
  portal: '',
  /** A site that the services know by another name, and that name. */
  renamed: ['', ''],
}
