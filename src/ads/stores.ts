// Where our games can be bought or seen.
import { family } from './our-games.ts'
import { settings } from './settings.ts'

/** Its pages in three stores, and a video of it. An empty one doesn't exist yet. */
const nowhere = { GP: '', APPS: '', AZS: '', UT: '' }
export type Stores = typeof nowhere

/** Of the game that was looked up last. */
export let gamesurls: Record<string, Partial<Stores>> = {}

export function getURL(gameName: string): void {
  gamesurls = { [gameName]: family.includes(gameName) ? { ...nowhere, ...settings.stores[gameName] } : {} }
}
