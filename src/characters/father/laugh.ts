// Pomsy's father laughs until somebody calls him to order. When Pomsy looks to her mother meanwhile, he gives way to her.
import type { Clips } from '../../animation/clips.ts'
import { type Pose, play } from '../../animation/rig.ts'
import type { Story } from '../../story.ts'
import { does, seated, sitting } from './figure.ts'

/** He throws back his head, and his hands fly up and slap on his knees. */
const roars = does(
  { right: [50, 30, -60], left: [-50, 30, 60] },
  { head: { turn: 7, y: -4 }, torso: { y: -4, scale: [1, 1.03] } },
)
const slaps: Pose = { head: { turn: -1, y: 3 }, torso: { y: 2, scale: [1.01, 0.98] } }

const momIsNext = (story: Story) => story.currentBaby?.label === 'lookmom'

export const laugh: Clips = {
  /** Until Pomsy has laughed: pomsy/camp/laughter.ts; or until it is her mother's turn to speak. */
  Dad_happy: play(
    seated({ eyes: 'fatherToFamily', mouth: 2 }),
    sitting,
    { 0: {}, 7: roars, 12: slaps, 14: {} },
    {
      scripts: {
        0(_, story) {
          if (momIsNext(story)) story.laughCount++
        },
        14(clip, story) {
          if (momIsNext(story) && story.laughCount >= 3) {
            story.stopSound('dadLaughSND')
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
