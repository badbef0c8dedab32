// The monkey walks on the spot. Clips that use it move him.
import type { Clips } from '../../animation/clips.ts'
import { beats, each } from '../../animation/frames.ts'
import type { Hand } from '../../animation/inverse-kinematics.ts'
import { type Changes, type Pose, play } from '../../animation/rig.ts'
import type { Definition } from '../../engine/clips/definition.ts'
import { does, joints, monkey } from './figure.ts'

/** The frames of two steps, and those for which a foot is on the ground. */
const cycle = 20
const stands = 8
const speed = 4.3
/** The frame on which his far foot lands; the near one does so half a turn later. */
const lands = 5

const wave = (frame: number) => Math.cos((frame / cycle) * 2 * Math.PI)
/** The place of a foot, so many frames after it has landed. */
function foot(x: number, y: number, since: number): Hand {
  const half = (stands * speed) / 2
  if (since <= stands) return [x - half + since * speed, y, 0]
  const swing = (since - stands) / (cycle - stands)
  return [x + half * Math.cos(swing * Math.PI), y - 13 * Math.sin(swing * Math.PI), 22 * Math.sin(swing * 2 * Math.PI)]
}
function strides(frame: number): Pose {
  const since = (frame - lands + cycle) % cycle
  /** The far side is ahead, then the near one. */
  const side = (late = 0) => wave(since - late)
  /** With each step he goes down into his knees and up again; the rest of him follows. */
  const sinks = (late = 0) => wave(2 * (since - 2 - late))
  return does(
    { farFoot: foot(-42, 70, since), nearFoot: foot(0, 70, (since + cycle / 2) % cycle) },
    {
      hips: { y: 4 * sinks(), turn: 3 * side() },
      torso: { turn: -3 - 2 * side(), scale: [1 + 0.02 * sinks(), 1 - 0.03 * sinks()] },
      head: { turn: 3 + 4 * side(3), y: 1.5 * sinks(2) },
      nearShoulder: 26 * side(),
      nearElbow: 10 * side(1),
      nearGrip: 12 * side(4),
      farShoulder: 14 - 30 * side(),
      farElbow: 10 - 10 * side(1),
      wag: 8 * sinks(4),
    },
  )
}

export const walking = (changes?: Changes): Definition =>
  play(
    monkey(),
    joints,
    each(beats(0, 1, cycle + 1), (frame) => ({ [frame]: strides(frame) })),
    { steady: true, changes },
  )

export const walks: Clips = { MonkeyWalk: () => walking() }
