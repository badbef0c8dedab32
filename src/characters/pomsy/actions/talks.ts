// Standing Pomsy says something: behind the tree in the jungle, and to everybody at the hut.
import { hang } from '../../../library/bubble.ts'
import type { Clips } from '../../../library/clips.ts'
import type { Pose } from '../../../library/rig.ts'
import { type Talk, talk } from '../../../library/talk.ts'
import { type Looks, looking, speaking } from '../expression.ts'
import { inDress, inTrousers, upright } from '../figure.ts'

/** Her bubble, growing from beside her mouth, or in its place. */
const says = (line: number): NonNullable<Talk['says']> => ({
  bubble: 'texbpomsy',
  line,
  from: { x: 19.1, y: -186.6, scale: 0.233 },
  to: { x: 132.9, y: -229.6, scale: 1.11 },
})
const saysAbove = (line: number, x: number, y: number, frames?: [number, number, number, number]): NonNullable<Talk['says']> => ({
  bubble: 'texbpomsy',
  line,
  from: { x, y, scale: 0.233 },
  to: { x, y, scale: 1.11 },
  ...(frames ? { frames } : {}),
})

/** Her head turns to the one she talks to, and nods. */
const turned: Pose = { head: { turn: 3.3, x: 1.5 } }
const nods: Pose = { head: { turn: 5.2, x: 1, y: 2 }, body: { y: -1 }, nearShoulder: -3, farShoulder: 3 }
/** All of her leans over, eagerly, with her arms a little apart. */
const leaning: Pose = {
  head: { turn: 6, x: -3 },
  body: { y: -2.4 },
  nearShoulder: -5,
  nearElbow: -5,
  farShoulder: 4,
  farElbow: 5,
}
const eager: Pose = {
  head: { turn: 3.5, x: -3, y: 1 },
  body: { y: -0.6 },
  nearShoulder: -9,
  nearElbow: -14,
  farShoulder: 8,
  farElbow: 14,
}
/** One arm up in a wave, the hand going to and fro. */
const waving: Pose = { head: { turn: 4, x: 2 }, body: { y: -1.2 }, farShoulder: 30, farElbow: 70, farWrist: 10 }
const waves: Pose = { farElbow: 90, farWrist: 25 }

const dressed = { joints: upright, pose: turned, gesture: nods } as const
const figure = (looks: Looks, hair: 'bhair03' | 'bhair01copy' = 'bhair03') => speaking(looking(inTrousers({ hair }), looks))
/** She blinks as she turns to somebody and as she turns back. */
const toSomebody = (turned: number, leaves: number, back: number): Looks => ({
  0: ['ahead', 3],
  [turned]: ['beside', 10],
  [leaves]: ['beside', 2],
  [back]: ['ahead', 0],
})

export const talks: Clips = {
  /** The talk box of the level has her words. */
  Babystnd34talkcopy: talk({
    figure: figure({ 0: ['ahead', 3], 7: ['ahead', 10], 36: ['ahead', 2], 43: ['ahead', 0] }, 'bhair01copy'),
    joints: upright,
    pose: leaning,
    gesture: eager,
    frames: [7, 36, 43],
    lips: [7, 35],
    babble: { from: 7, to: 36, turns: 4 },
    next(_, story) {
      story.find('diagBox')!.visible = false
      story.loop('laughSND', 'LaughSound')
      story.currentBaby?.goto('laugh')
    },
  }),

  Babystnd34aunty: talk({
    figure: figure(toSomebody(7, 32, 39)),
    joints: upright,
    pose: waving,
    gesture: waves,
    frames: [7, 32, 39],
    lips: [12, 31],
    says: saysAbove(7, 20.5, -224.8, [4, 11, 32, 39]),
    changes: { farHand: { 7: { frame: 7 }, 39: { frame: 14 } } },
    scripts: { 11: (_, story) => story.play('PomsyHi') },
    next(_, story) {
      story.ask('boy', 'normal')
      story.ask('foodmom', 'hii')
      story.currentBaby?.goto('lookup')
    },
  }),

  Babystnd34Yes: talk({
    figure: figure(toSomebody(7, 36, 43)),
    joints: upright,
    pose: leaning,
    gesture: eager,
    frames: [7, 36, 43],
    lips: [7, 35],
    says: saysAbove(8, 61, -233),
    babble: { from: 7, to: 36 },
    next(_, story) {
      story.ask('hand', 2)
      story.responseTime = 0
      story.currentBaby?.goto('normal')
    },
  }),

  Babystnd34God: talk({
    ...dressed,
    figure: figure(toSomebody(7, 43, 50), 'bhair01copy'),
    frames: [7, 43, 50],
    lips: [12, 42],
    says: says(9),
    babble: { from: 7, to: 43, turns: 2 },
    next(_, story) {
      story.showHint('h_pomsy')
      story.responseTime = 0
      story.currentBaby?.goto('turnnormal')
    },
  }),

  Babystnd34dadyes: talk({
    ...dressed,
    figure: figure({ 0: 'up' }),
    frames: [7, 29, 36],
    lips: [11, 20],
    says: says(10),
    scripts: { 7: (_, story) => story.play('OkSound') },
    next(_, story) {
      hang(story, 'hint', 215, 105, 'aside')
      story.showHint('h_bathroom')
      story.currentBaby?.goto('normal')
    },
  }),

  Babystnd34dancelipsing: talk({
    figure: speaking(inDress({ hair: 'bhair01copy' })),
    joints: upright,
    pose: waving,
    gesture: waves,
    frames: [7, 42, 49],
    lips: [12, 29],
    says: { ...says(11), from: { x: -50.5, y: -169.2, scale: 0.233 }, to: { x: -164.3, y: -212.2, scale: 1.11 }, mirrored: true },
    changes: { farHand: { 7: { frame: 7 }, 49: { frame: 14 } } },
    scripts: { 7: (_, story) => story.play('WowSound') },
    next(_, story) {
      hang(story, 'hint', 428, 100, 'upside down')
      story.showHint('h_drum')
      story.responseTime = 0
      story.currentBaby?.goto('normal')
    },
  }),
}
