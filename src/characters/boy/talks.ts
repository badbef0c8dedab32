// What the boy says: to his mother, to Pomsy before his prayer, from his elephant in the dark jungle, and at the table.
import type { Clips } from '../../animation/clips.ts'
import { rests, runs, runsOnce } from '../../animation/frames.ts'
import type { Changes, Pose } from '../../animation/rig.ts'
import { waits } from '../../animation/scripting.ts'
import { voice } from '../../animation/speech.ts'
import { talk } from '../../animation/talk.ts'
import { arms, boy, joints, lifting, seated, standing } from './figure.ts'

/** His bubble is above him, where it covers nobody. It is mirrored, so that its tail points to him. */
const standingSays = voice('texbboy', { x: 30, y: -104, scale: 0.23 }, { x: -14, y: -138, scale: 0.73 }, true)
/** On the elephant there is little room at the left of the stage. He leans back there, but the words stay level. */
const ridingSays = voice('texbboy', { x: -46, y: -66, scale: 0.14, turn: -2 }, { x: -78, y: -116, scale: 0.72, turn: -2 })

/** His far hand opens while he lifts it. */
const openHand = (from: number, back: number, down: number): Changes => ({
  farForearm: { [from]: 1, [back]: 0 },
  farHand: { [from]: 1, [down]: 0 },
})
/** On the elephant he must lift his hand above its head. */
const shows = (swing: number, head: number): Pose => ({
  ...arms({ far: { turns: [-50, -160 - swing, -160 - 1.6 * swing] } }),
  head,
})
const explains = (upper = 0, head = -5): Pose => ({ ...arms({ far: { turns: [-6 + upper, -140, -130] } }), head })

export const talks: Clips = {
  /** He looks up to her, and talks with both arms. */
  Boystnd_Mom: talk([7, 23, 7], ({ turned, leaves, back }) => ({
    figure: standing({
      talks: true,
      gaze: { 0: ['Boyeye', 2], [turned]: ['Boyeyetop', 11], [leaves]: ['Boyeyetop', 3], [back]: ['Boyeyetop', 0, 'still'] },
    }),
    joints,
    pose: { head: { turn: -5, y: -2.3 }, torso: 1.7, nearShoulder: 8, nearElbow: 6, farShoulder: -6, farElbow: -6 },
    gesture: { head: { turn: -1, y: -1 }, torso: 0.6, nearShoulder: 16, nearElbow: 18, farShoulder: -14, farElbow: -20 },
    pace: 11,
    says: standingSays('foundPomsy'),
    babble: { from: turned - 1, to: leaves - 1, turns: 3, silent: true, counter: 'boytalkCount' },
    changes: { mouth: { [turned]: runs(), [leaves]: runsOnce(48), [back]: rests() } },
    next(_, story) {
      story.ask('foodmom', 'talk')
      story.ask('boy', 'normal')
    },
  })),

  Boystnd_normallipsing2: talk([9, 21, 9], ({ turned, leaves, back }) => ({
    figure: lifting(
      standing({
        talks: true,
        gaze: { 0: ['Boyeye', 2], [turned]: 'Boyeyesidetop', [leaves]: 'Boyeyeside' },
        far: { upper: 'tribleborhandcopy3' },
      }),
      0,
      'far',
    ),
    joints,
    pose: explains(),
    gesture: { ...explains(-8, -2), nearShoulder: 4 },
    pace: 10,
    says: standingSays('prayer'),
    babble: { from: turned - 1, to: leaves - 1, turns: 2, silent: true, counter: 'boytalkCount' },
    changes: { mouth: { [turned]: runs(), [leaves - 9]: rests(26), [leaves]: rests() }, ...openHand(5, back - 1, back) },
    next(_, story) {
      story.showPHint('h_boy')
      story.ask('boy', 'normal')
    },
  })),

  /** He sees Pomsy alone in the dark. */
  Boy_normallipsing1: talk([9, 56, 9], ({ turned, leaves, back }) => ({
    figure: boy({
      lower: 'riding',
      talks: true,
      gaze: { 0: ['Boyeyeside', 2], [turned]: ['Boyeyeside', 14], [leaves]: ['Boyeyeside', 34], [back]: 'Boyeyeside' },
    }),
    joints,
    pose: { head: 5.7 },
    gesture: { head: { turn: 1.5, y: -1 }, torso: { turn: 1, scale: [1, 1.01] }, nearShoulder: 6, farShoulder: -6 },
    pace: 18,
    says: ridingSays('whoAreYou'),
    changes: { mouth: { [turned]: runsOnce(), [back]: rests() } },
    next(_, story) {
      story.currentBaby?.goto('intro')
      story.ask('mogli', 'lookpomsy')
    },
  })),

  /** He offers his help. */
  Boy_normallipsing2: talk([9, 221, 8], ({ turned, leaves, back }) => ({
    figure: lifting(boy({ lower: 'riding', talks: true, look: 'Boyeyeside', far: { upper: 'tribleborhandcopy3' } }), 0, 'far'),
    joints,
    pose: shows(0, 5.7),
    gesture: { ...shows(-24, 2), torso: { turn: 0.8, scale: [1, 1.01] }, nearShoulder: 4 },
    pace: 24,
    says: { ...ridingSays('dontWorry'), later: { 127: 'comeToMyHut' } },
    changes: {
      mouth: { [turned]: runs(), 127: runs(40), 135: runs(48), [leaves]: rests(15), [back]: rests() },
      ...openHand(5, back, back),
    },
    next(_, story) {
      waits(story, 'normal')
      story.ask('mogli', 'callpomsy')
    },
  })),

  /** He wants to look for Pomsy's parents with her. Then the player calls the elephant. */
  Boysitting_normallipsing1: talk([9, 66, 9], ({ turned, leaves, back }) => ({
    figure: seated({
      talks: true,
      gaze: { 0: ['Boyeye', 2], [turned]: ['Boyeyeside', 14, 'inStep'], [leaves]: ['Boyeyeside', 34], [back]: 'Boyeyeside' },
    }),
    joints,
    pose: { head: 5.7 },
    gesture: { head: { turn: 2, y: -1 }, torso: { turn: 1, scale: [1, 1.01] }, nearShoulder: 5, farShoulder: -5 },
    pace: 18,
    // At the table he is mirrored.
    says: {
      bubble: 'texbboy',
      line: 'findParents',
      mirrored: true,
      from: { x: 30, y: -104, scale: 0.14 },
      to: { x: -14, y: -146, scale: 0.66 },
    },
    changes: { mouth: { [turned]: runsOnce(), [back]: rests() } },
    next(_, story) {
      story.find('hintArrow')?.playFrom(1)
      story.ask('eatboy', 'normal')
    },
  })),
}
