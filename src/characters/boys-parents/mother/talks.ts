// What the boy's mother says: to her son and Pomsy, when the food is ready, and when Pomsy thanks her.
import type { Clips } from '../../../animation/clips.ts'
import { rests, runs } from '../../../animation/frames.ts'
import type { Gaze } from '../../../animation/gaze.ts'
import { type Poses, play } from '../../../animation/rig.ts'
import { put } from '../../../animation/scripting.ts'
import { speech, type Words } from '../../../animation/speech.ts'
import { talk } from '../../../animation/talk.ts'
import { herArms, inHead } from '../../../layout/boys-parents.ts'
import { partOf } from '../../../layout/painted-parts.ts'
import type { LineOf } from '../../../lines.ts'
import { arms, joints, serving, standing } from './figure.ts'

/** On the side of the children, where it covers nobody. */
const toThem = (line: LineOf<'texboymom'>, up = 0): Words => ({
  bubble: 'texboymom',
  line,
  mirrored: true,
  from: { x: -41.3, y: -90.4 - up, scale: 0.1 },
  to: { x: -152, y: -111.6 - up, scale: 0.59 },
})

/** She opens her hand towards Pomsy. */
const opens = (by: number, head: number) => ({
  ...arms({ left: { ...herArms.talking, turns: [18 + by / 2, 24 + by, 30 + by * 1.4] } }),
  head,
  torso: -1,
})
const eyes = partOf('Boymomeyesside')!
/** The brows rise in the middle. */
const worried = {
  ...eyes,
  layers: eyes.layers.map((layer) => (layer.show === 'Bitmap122' ? { ...layer, turn: layer.x! < 0 ? -17 : 17 } : layer)),
}
/** The frames on which she has said everything, and stands as before. */
const [leaves, back] = [87, 93]
const comforting: Poses = {
  0: {},
  7: { head: -3.6, torso: -1 },
  21: { head: { turn: -0.5, y: 1 }, torso: -0.4 },
  35: { head: -3.6, torso: -1 },
  42: opens(0, -2),
  53: opens(8, 0.5),
  64: opens(0, -3),
  75: opens(8, 0),
  [leaves]: opens(0, -2),
  [back]: {},
}
/** She worries about Pomsy, until she smiles at her. Her face changes while her eyes are shut. */
const [worries, smiles] = [8, 37]
const looks: Gaze = {
  0: ['Boymomeyesside', 1],
  [worries]: ['motherOfBoyWorried', 9],
  [smiles - 5]: ['motherOfBoyWorried', 4],
  [smiles]: ['Boymomeyesside', 9, 'inStep'],
}
const comforts = play(standing({ talks: true, eyes: looks }), joints, comforting, {
  above: [speech({ ...toThem('poorGirl', 21), frames: [0, 7, leaves, back] })],
  changes: {
    mouth: {
      // Its corners are down.
      [worries]: { scale: [0.7, -0.75] },
      12: runs(),
      35: runs(15),
      [smiles]: { scale: inHead.mother.mouth.scale },
      42: runs(16),
      [leaves]: runs(15),
      [back]: rests(),
    },
    leftHand: { 42: 2, [back]: 0 },
  },
  next(_, story) {
    story.ask('pomsy', 'sayhungry')
    story.ask('foodmom', 'normal')
  },
})

export const talks: Clips = {
  motherOfBoyWorried: worried,
  Boymom_lipsing1: comforts,

  /** The food is ready, so the drumming ends. */
  Boymom_comepomsy: talk([7, 63, 7], ({ leaves, back }) => ({
    figure: serving({ talks: true }),
    joints,
    pose: { head: { turn: -4.2, y: -1 }, torso: { y: -1 } },
    gesture: { head: { turn: 0.5, y: 1 }, torso: { y: 0.6 } },
    // Beside her, so that it doesn't cover the elephant's face.
    says: {
      bubble: 'texboymom',
      line: 'dinnerTime',
      from: { x: 52, y: -100, scale: 0.11 },
      to: { x: 130, y: -52, scale: 0.59 },
    },
    changes: { mouth: { 12: runs(), [leaves - 4]: rests(23), [back]: rests() } },
    scripts: {
      7(_, story) {
        story.stopSound('drumSND')
        story.responseTime = 0
        for (const drummer of ['drumpomsy', 'drumboy', 'drumdad']) story.ask(drummer, 'normal')
        for (const drum of ['drum1', 'drum2']) put(story, drum, { visible: true })
      },
    },
    next(_, story) {
      story.showPHint('h_plate')
      story.ask('foodmom', 'normalfood')
    },
  })),

  Boymom_thanku: talk([8, 43, 8], ({ turned }) => ({
    figure: standing({ talks: true, eyes: { 0: ['Boymomeyes1', 1], [turned]: ['Boymomeyes', 14, 'inStep'] } }),
    joints,
    pose: { head: 4.7, torso: 0.6 },
    gesture: { head: { turn: 1.5, y: 1.5 }, torso: { y: 0.6 } },
    says: toThem('youAreWelcome'),
    lips: 14,
    next(_, story) {
      story.showPHint('h_rattle')
      story.ask('foodmom', 'normalnofood')
    },
  })),
}
