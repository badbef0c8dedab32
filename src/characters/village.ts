// In the village, too, whoever has nothing to do sees who speaks.
import { does, type Sees } from './family.ts'

/** The boy has a prayer to say. */
export const boyTellsHer: Sees = (story) => story.currentLevel === 3 && does(story, 'boy', /^godtalk/)
/** Off the stage. */
export const lizardRuns: Sees = (story) => (story.find('reptile.runreptile')?.frame ?? 105) < 90
/** The puppy comes to the table, and gets his dish; later the elephant comes. */
export const animalsCome: Sees = (story) => does(story, 'dog', /^(come|pickleg)/) || does(story, 'elephant', /^come/)
/** The boy's mother calls to dinner. */
export const motherCalls: Sees = (story) => does(story, 'foodmom', /^foodready/)
/** At the table: the boy and his mother answer Pomsy; she speaks, or plays. */
export const boySpeaks: Sees = (story) => does(story, 'eatboy', /^talk/)
export const hostsSpeak: Sees = (story, eyes) => boySpeaks(story, eyes) || does(story, 'foodmom', /^thanks/)
export const pomsyIsHeard: Sees = (story) => does(story, 'eatpomsy', /talk|^rattle$/)
