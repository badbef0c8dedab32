import type { Clips } from '../../library/clips.ts'
import { play, sway } from '../../library/rig.ts'
import { inDress, inTrousers, upright } from './figure.ts'

export const moods: Clips = {
  Babystnd34normal: play(inTrousers(), upright, sway(10, 10, { head: 2.2, body: { y: -0.7 } })),
  Test1: play(inTrousers(), upright, { 0: {}, 10: { nearShoulder: -100, nearElbow: -60, head: 8 }, 20: { farShoulder: 80 } }),
  Test2: play(inDress({ look: 'watching', mouth: 1 }), upright, sway(10, 10, { head: 2.2, body: { y: -0.7 } })),
}
