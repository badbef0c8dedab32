// Somebody turns to a listener, says a line that stands in a bubble, and turns back.
import type { Definition, Layer, Script } from '../engine/definition.ts'
import { after, atLast, type Counter, count } from './counted-loops.ts'
import { rests, runs } from './frames.ts'
import { type Changes, type Figure, type Joints, type Pose, type Poses, play } from './rig.ts'
import { speech, type Words } from './speech.ts'

export type Talk = {
  /** Whose part `mouth` is a clip of lips that talk. */
  figure: Figure
  joints: Joints
  /** How the speaker turns to the listener, and how far from there while talking, again and again. */
  pose: Pose
  gesture?: Pose
  /** How many frames such a gesture takes, about. */
  pace?: number
  /** The frames on which the speaker has turned, begins to turn back and is back. */
  frames: [turned: number, leaves: number, back: number]
  /** On which frames the lips move, unless `changes` has other plans for the mouth. */
  lips?: [from: number, to: number]
  /** The line; its bubble comes and goes as the speaker turns, unless it has frames of its own. */
  says?: Words
  /** Babbles from one frame to another, all of it so many turns long. */
  babble?: { from: number; to: number; turns?: number; silent?: true; counter?: Counter }
  /** What else lies over the figure. */
  above?: Layer[]
  changes?: Changes
  scripts?: Record<number, Script>
  labels?: Definition['labels']
  /** What follows when the speaker is back. */
  next: Script
}

/** Out of the pose into the gesture and back, so that the last frame goes on with the first one. */
function gesturing([from, to]: [number, number], pose: Pose, gesture: Pose, pace: number): Poses {
  const beats = 2 * Math.max(1, Math.round((to - from) / pace))
  const at = (beat: number) => Math.round(from + (beat * (to - from)) / beats)
  return Object.fromEntries(Array.from({ length: beats + 1 }, (_, beat) => [at(beat), beat % 2 ? { ...pose, ...gesture } : pose]))
}

/** The babble is heard until its last turn ends, or until the speaker is gone. */
function babbling({
  from,
  to,
  turns = 1,
  silent,
  counter = 'talkCount',
}: NonNullable<Talk['babble']>): Pick<Definition, 'labels' | 'scripts'> {
  const begin: Script = (clip, story) => story.loop('talkSND', 'TalkSound', clip)
  const end: Script = (_, story) => (silent ? undefined : story.stopSound('talkSND'))
  const voice = silent ? {} : { [from]: begin }
  if (turns === 1) return { scripts: { ...voice, [to]: end } }
  return {
    labels: { continuetalk: from + 1 },
    scripts: { ...voice, [from + 1]: count(counter), [to]: after(turns, counter, end, 'continuetalk') },
  }
}

const moving = ([from, to]: [number, number]): Changes[string] => ({ [from]: runs(), [to + 1]: rests() })

export function talk({
  figure,
  joints,
  pose,
  gesture,
  pace = 16,
  frames,
  lips,
  says,
  babble,
  changes,
  scripts,
  labels,
  above = [],
  next,
}: Talk): Definition {
  const [turned, leaves, back] = frames
  const stretch: [number, number] = babble ? [Math.max(turned, babble.from + 1), Math.min(leaves, babble.to)] : [turned, leaves]
  const babbled = babble ? babbling(babble) : {}
  return play(
    figure,
    joints,
    { 0: {}, [turned]: pose, ...gesturing(stretch, pose, gesture ?? pose, pace), [leaves]: pose, [back]: {} },
    {
      above: [...above, ...(says ? [speech({ frames: [0, turned, leaves, back], ...says })] : [])],
      changes: { ...(lips ? { mouth: moving(lips) } : {}), ...changes },
      labels: { ...babbled.labels, ...labels },
      scripts: { ...babbled.scripts, ...scripts, [back]: atLast(next) },
    },
  )
}
