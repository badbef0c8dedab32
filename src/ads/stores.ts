// Where the games of our family are to be had.
type Stores = {
  /** In the stores of Android, Apple and Amazon. */
  GP: string
  APPS: string
  AZS: string
  /** A film of it. */
  UT: string
}

/** By their short names. What is empty isn't there yet. */
const games = new Map<string, Stores>([['baby-pomsy-trekkora', { GP: '', APPS: '', AZS: '', UT: '' }]])

/** Of the game that was looked up last. */
export let gamesurls: Record<string, Partial<Stores>> = {}

export function getURL(gameName: string): void {
  gamesurls = { [gameName]: { ...games.get(gameName) } }
}
