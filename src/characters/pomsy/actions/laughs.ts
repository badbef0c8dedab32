// Standing Pomsy laughs with her whole body, turn after turn, until the story goes on.
import type { Clips } from '../../../library/clips.ts'
import { type Pose, play } from '../../../library/rig.ts'
import { after, atLast, count } from '../../../library/turns.ts'
import type { Definition, Script } from '../../../stage/definition.ts'
import type { Look } from '../eyes.ts'
import { inTrousers, upright } from '../figure.ts'

/** Her head goes back and returns, while her shoulders hop twice. */
const hop: Pose = {
  head: { turn: 2, y: 1 },
  body: { turn: 0.6, y: -4.5, scale: [1, 1.02] },
  nearShoulder: -8,
  nearElbow: -12,
  farShoulder: 8,
  farElbow: 10,
}
const back: Pose = { head: { turn: 4.5, x: 2, y: -1 }, body: { turn: 1, y: 0 }, nearShoulder: -2, farShoulder: 2 }

/** One turn of laughter: so many frames out, and as many back. */
const laugh = (out: number, end: Script, look: Look = 'ahead'): Definition =>
  play(
    inTrousers({ hair: 'bhair01copy', mouth: 1, look }),
    upright,
    { 0: {}, 3: hop, [out]: back, [out + 3]: hop, [2 * out]: {} },
    { scripts: { 0: count('laughCount'), [2 * out]: end } },
  )

const fourTimes = (then: Script) => after(4, 'laughCount', atLast(then))

export const laughs: Clips = {
  /** Behind the tree; then she wants to be carried down, and only the hand says so. */
  Babystnd34laughtree: laugh(
    6,
    fourTimes((_, story) => {
      story.ask('hand', 6)
      story.responseTime = 0
      story.isWaiting = true
      story.currentBaby?.goto('normal')
    }),
  ),
  /** At the boy: the lizard hears her, and she laughs on until it is there. */
  Babystnd34laughlookboycopy: laugh(
    6,
    (clip, story) => {
      if (story.laughCount >= 4) {
        story.laughCount = 0
        story.ask('reptile', 1)
      }
      clip.playFrom(0)
    },
    'beside',
  ),
  /** After the lizard has fled. */
  Babystnd34laugh: laugh(
    6,
    fourTimes((_, story) => {
      story.currentBaby?.goto('godtalk')
    }),
  ),
  /** With the boy, after their dance. */
  Babystnd34Godlaugh: laugh(
    5,
    fourTimes((_, story) => {
      story.stop('laughSND')
      story.ask('godboy', 'normal')
      story.currentBaby?.goto('herethere')
    }),
  ),
}
