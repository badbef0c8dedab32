// The boy's father drums with both hands in turn. After two turns the bath may be ended.
import type { Clips } from '../../../animation/clips.ts'
import { count } from '../../../animation/counted-loops.ts'
import { between, type Figure, type Joints, type Pose, play } from '../../../animation/rig.ts'
import { type Arm, hisArms, stoop } from '../../../layout/boys-parents.ts'
import { drums, hostAtDrum, seenFrom } from '../../../layout/level-places.ts'
import { caring } from '../../attention.ts'
import { drum } from '../../drums.ts'
import { arms, joints, standing } from './figure.ts'

const figure = (): Figure =>
  between(caring(standing({ mouth: 2 }, 'Boy_dadhand')), {
    leftUpperArm: drum(seenFrom(drums.host, hostAtDrum), { x: -0.2, y: 78 }, 14),
  })
/** He stoops over the drum. */
const stooping: Joints = {
  ...joints,
  torso: { at: [0, 30], moves: [...joints.torso.moves] },
  clothes: { at: [0, stoop.ground], moves: ['dress', 'leftLeg', 'rightLeg'] },
}
const strikes = (head: number, left: Pose): Pose => ({
  head,
  torso: { y: stoop.by, turn: head / 6 },
  clothes: { scale: [1, 0.86] },
  ...left,
})
const down = hisArms.striking
const up: Arm = { turns: [38, -66, -46], stretch: 1.15 }
const left = strikes(-7.3, arms.standing({ left: down, right: up }))
const right = strikes(6.4, arms.standing({ left: up, right: down }))

export const drumming: Clips = {
  /** Until the food is ready: boys-parents/mother/talks.ts. */
  Boy_Dadstnddrumplay: play(
    figure(),
    stooping,
    { 0: left, 2: left, 8: right, 14: left },
    {
      scripts: {
        0: count('drumCount'),
        14(clip, story) {
          if (story.drumCount === 2 && story.find('jumbo')?.frame === 1) story.showHint('h_stopbath')
          // In time with his son and the music.
          story.drumCount++
          clip.playFrom(2)
        },
      },
    },
  ),
}
