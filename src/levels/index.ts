// All clips of this folder.
import type { Clips } from '../animation/clips.ts'
import { flight } from './camp/flight.ts'
import { plane } from './camp/plane.ts'
import { campScene } from './camp/scene.ts'
import { campWishes } from './camp/wishes.ts'
import { jungleScene } from './jungle/scene.ts'
import { jungleWishes } from './jungle/wishes.ts'
import { cursors, hands } from './pointing-hand.ts'
import { villageScene } from './village/scene.ts'
import { villageWishes } from './village/wishes.ts'

export const levels: Clips[] = [
  cursors,
  hands,
  campScene,
  campWishes,
  flight,
  plane,
  jungleScene,
  jungleWishes,
  villageScene,
  villageWishes,
]
