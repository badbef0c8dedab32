// Pomsy thanks the monkey for the honey, and eats it from her finger.
import type { Clips } from '../../../library/clips.ts'
import { rests, runsOnce } from '../../../library/frames.ts'
import { heard } from '../../../library/heard.ts'
import { type Figure, over, play } from '../../../library/rig.ts'
import { talk } from '../../../library/talk.ts'
import { count } from '../../../library/turns.ts'
import { speaking } from '../expression.ts'
import { headParts, inJungle, sitting } from '../figure.ts'
import { bent, chewing, does, farArmUp, hand, resting, says } from './figure.ts'

/** The bowl in her lap, under her near hand. */
const withBowl = (figure: Figure): Figure =>
  over(
    { ...bent(figure, 'nearForearm'), inLap: { show: 'flowerbowlcopy', frame: 0, x: 2, y: 100, scale: 0.44 } },
    ...headParts,
    'nearHand',
    'inLap',
    'nearForearm',
    'nearUpperArm',
  )

const dips = does({ far: [-20, 78, -50] })
const licks = does({ far: [-20, 46, -100] }, { head: { turn: -5, x: -1, y: 4 } })
const { poses, lips } = chewing(28, 5, 4, {})

export const honey: Clips = {
  babysitting_jungle_lipsing1copy: talk({
    figure: withBowl(speaking(inJungle())),
    joints: sitting,
    pose: { head: { turn: 4, y: -1 }, farShoulder: 8 },
    gesture: { head: { turn: -2, y: 3 }, farShoulder: 10, body: { y: 1 } },
    frames: [9, 44, 52],
    above: [says(18, [0, 9, 44, 52])],
    changes: { mouth: { 6: runsOnce(), 14: runsOnce(11), 44: rests(51), 52: 0 } },
    scripts: { 9: (_, story) => story.play('ThanksSound') },
    next: (_, story) => story.currentBaby?.goto('eathoney'),
  }),

  babysitting_jungle_honeyeat: play(
    farArmUp(withBowl(inJungle({ look: 'down', mouth: 1 })), [2, 26], 84),
    sitting,
    { 0: {}, 3: dips, 7: licks, 11: licks, 17: { ...dips, head: { turn: -2, y: 2 } }, 23: licks, ...poses, 83: {} },
    {
      above: [heard('eatSND', 'EatSound', [28, 72])],
      changes: { farHand: { 2: hand('farHand', 15), 27: resting('farHand') }, mouth: { 23: 0, ...lips } },
      scripts: {
        0: count('eatCount'),
        /** She goes on until she is called away. */
        83(clip, story) {
          if (story.eatCount === 2) {
            story.eatCount = 0
            story.moglicome = true
          }
          clip.playFrom(0)
        },
      },
    },
  ),
}
