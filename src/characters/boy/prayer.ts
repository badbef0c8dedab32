// The boy gives thanks at the shrine, and dances there: three times each, alternately.
import type { Clips } from '../../animation/clips.ts'
import { turns } from '../../animation/counted-loops.ts'
import { rests, runsOnce } from '../../animation/frames.ts'
import { type Pose, play } from '../../animation/rig.ts'
import { poses } from '../../layout/boy.ts'
import { arms, does, joints, standing } from './figure.ts'

const thanks: Pose = arms(poses.thanking)
/** He bows; his feet stay where they are. */
const bows: Pose = does(
  { nearFoot: [-6.8, 131.4, 0], farFoot: [15.1, 131.2, 0] },
  {
    ...thanks,
    hips: { x: -2, y: 0.2 },
    torso: { turn: 17, scale: [1, 0.95] },
    head: { turn: 10, y: 2 },
    skirt: { turn: 3 },
  },
)

const feet = (near: [x: number, y: number, turn: number], far: [x: number, y: number, turn: number], pose: Pose) =>
  does({ nearFoot: near, farFoot: far }, pose)
/** A step to the left, down into his knees, and up on one leg. His skirt swings with it, and covers the knee. */
const leans: Pose = feet([-20, 130, 6], [15.1, 131.2, 0], {
  ...arms({ near: poses.dancing.near, far: { turns: [-62, -134, -140] } }),
  hips: { x: -5, y: 0.4 },
  torso: 4,
  head: { turn: 13, x: -2 },
  skirt: { turn: 9 },
})
const low: Pose = feet([-5.8, 131.4, 0], [15.1, 131.2, 0], {
  ...arms({ near: { turns: [-44, 194, 198] }, far: { turns: [-44, -134, -140] } }),
  hips: { y: 6 },
  torso: { scale: [1.01, 0.97] },
  head: { turn: 5, y: 1 },
  skirt: { turn: 5, scale: [1.06, 1] },
})
const hops: Pose = does(
  { farFoot: [19, 105, 24] },
  {
    ...arms({ near: { turns: [-62, 210, 204] }, far: { turns: [-64, -142, -148] } }),
    hips: { x: 1, y: -2 },
    torso: -4,
    head: { turn: -4, y: -1 },
    skirt: { turn: -12, scale: [1.08, 1] },
  },
)

export const prayer: Clips = {
  Boystnd_thankugod: play(
    standing({ ...poses.thanking, talks: true }),
    joints,
    { 0: thanks, 11: bows, 23: thanks },
    {
      changes: { mouth: { 0: runsOnce(3), 11: runsOnce(10), 16: rests(17), 23: 0 } },
      scripts: turns(3, 'moveCount', 23, (_, story) => {
        if (story.currentBaby?.label === 'lookboy') {
          story.loop('laughSND', 'LaughSound')
          story.currentBaby.goto('boylaugh')
        }
        story.ask('godboy', 'dance')
      }),
    },
  ),

  /** Gives thanks and dances alternately, until Pomsy has danced, too: pomsy/actions/dances.ts. */
  Boystnd_Dance: play(
    standing({ ...poses.dancing, talks: true }),
    joints,
    { 0: leans, 6: low, 12: hops, 18: low, 23: leans },
    {
      changes: { mouth: { 0: rests(7) } },
      scripts: turns(3, 'danceCount', 23, (_, story) => story.ask('godboy', 'thanks')),
    },
  ),
}
