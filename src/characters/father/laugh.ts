// Pomsy's father laughs until somebody calls him to order. When Pomsy looks to her mother meanwhile, he gives way to her.
import type { Clips } from '../../library/clips.ts'
import { type Pose, play } from '../../library/rig.ts'
import type { Story } from '../../story.ts'
import { seated, sitting } from './figure.ts'

const hop: Pose = {
  head: { turn: 3, y: -2 },
  torso: { y: -3, scale: [1, 1.02] },
  rightShoulder: -6,
  leftShoulder: 6,
  rightElbow: 5,
  leftElbow: -5,
}
const back: Pose = { head: { turn: 7, y: -1 }, torso: { y: -1, scale: [1, 1.01] }, rightShoulder: -2, leftShoulder: 2 }

const momIsNext = (story: Story) => story.currentBaby?.label === 'lookmom'

export const laugh: Clips = {
  Dad_happy: play(
    seated({ mouth: 2 }),
    sitting,
    { 0: {}, 3: hop, 7: back, 10: hop, 14: {} },
    {
      scripts: {
        0(_, story) {
          if (momIsNext(story)) story.laughCount++
        },
        14(clip, story) {
          if (momIsNext(story) && story.laughCount >= 3) {
            story.stop('dadLaughSND')
            story.laughCount = 0
            story.ask('mom', 'talk')
            story.ask('dad', 'normal')
          }
          // Another laugh begins all the same, and counts.
          clip.playFrom(0)
        },
      },
    },
  ),
}
