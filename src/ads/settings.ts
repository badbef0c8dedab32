// What the publisher fills in. Whatever is left empty is asked of nobody.
import type { Stores } from './stores.ts'

export const settings = {
  /** The places for advertisements, as their service calls them. */
  adunitid: { banner: '', interstitial: '', rewardvideo: '' },
  /** The address of the services that know which links to show, without a slash at its end. */
  services: '',
  /** Counts as the page that shows the game where that doesn't tell its address. */
  portal: '',
  /** A site that the services know by another name, and that name. */
  renamed: ['', ''],
  /** Where the games of our family are to be had, by their short names, as far as they are there. */
  stores: {} as Record<string, Partial<Stores>>,
}
