// Every family of clips in this folder.
import type { Clips } from '../library/clips.ts'
import { campScene } from './camp/scene.ts'
import { campWishes } from './camp/wishes.ts'
import { cursors } from './hand.ts'
import { jungleScene } from './jungle/scene.ts'
import { jungleWishes } from './jungle/wishes.ts'
import { hands } from './tips.ts'
import { villageScene } from './village/scene.ts'
import { villageWishes } from './village/wishes.ts'

export const levels: Clips[] = [cursors, hands, campScene, campWishes, jungleScene, jungleWishes, villageScene, villageWishes]
