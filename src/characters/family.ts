// At the camp, whoever has nothing to do sees who speaks, who laughs, who plays and who is unhappy, and what the player brings.
import { beats, each } from '../library/frames.ts'
import type { Clip } from '../stage/clip.ts'
import type { Definition, Script } from '../stage/definition.ts'
import type { Story } from '../story.ts'

/** Whether there is something to look at, for somebody with these eyes. */
export type Sees = (story: Story, eyes: Clip) => boolean
type Look = string | Definition
export const does = (story: Story, who: string, what: RegExp): boolean => what.test(story.find(who)?.label ?? '')

/** Parents see who needs them, and their girl at play. */
const calls = /talk|say|sleepy|tense|sob|cry|ball|laugh|fire/i
const somebodyCalls = (story: Story) =>
  does(story, 'mom', calls) || does(story, 'dad', calls) || calls.test(story.currentBaby?.label ?? '')
/** In five blinks a parent looks ahead, and once to the family. Told are the frames of a blink, and the one on which the lids are shut. */
export const watchful = (blink: number, shut: number, ahead: string, toFamily: string, ...others: [Sees, Look][]): Definition => {
  const [glances, back] = [3 * blink + shut, 4 * blink + shut]
  const still = { mode: 'inStep', frame: 0 } as const
  const own: Definition = {
    frames: 5 * blink,
    layers: [
      { show: ahead, ...still, on: [0, glances - 1] },
      { show: toFamily, ...still, frame: shut, on: [glances, back - 1] },
      { show: ahead, ...still, frame: shut, on: [back, 5 * blink - 1] },
    ],
  }
  return turning(5 * blink, own, ...others, [somebodyCalls, toFamily])
}
/** The player carries something past, so far from the eyes as their owner is drawn; negative is at the left. */
export const carried =
  (side: -1 | 1, far = 50): Sees =>
  ({ inHand }, { holder }) => {
    const { x, y } = inHand?.toStage(0, 0) ?? { x: 0, y: 0 }
    return !!inHand && !!holder && side * holder.toLocal(x, y).x > far
  }
/** Pomsy sees her father, and what the puppy is up to. */
export const fatherIsHeard: Sees = (story) => does(story, 'dad', /^(talk|laugh)/)
export const somethingIsUp: Sees = (story) =>
  story.currentLevel === 1 &&
  (does(story, 'dad', /^talk/) || does(story, 'dog1', /pickball/) || does(story, 'playdog', /runjungle/))

/**
 * Looks that blink alike. From one moment to the next the eyes may turn from one to the other: to the first one that somebody has
 * a reason for, or else to their own.
 */
export function turning(frames: number, own: Look, ...others: [sees: Sees, look: Look][]): Definition {
  const looks = [own, ...others.map(([, look]) => look)]
  const turns: Script = (clip, story) => {
    const now = others.findIndex(([sees]) => sees(story, clip)) + 1
    if (now !== Math.floor(clip.frame / frames)) clip.playFrom(now * frames + (clip.frame % frames))
  }
  const goesRound = (from: number): Record<number, Script> => ({ [from + frames - 1]: (clip) => clip.playFrom(from) })
  return {
    frames: looks.length * frames,
    scripts: {
      ...each(beats(0, 6, (looks.length * frames) / 6), (frame) => ({ [frame]: turns })),
      ...each(looks, (_, i) => goesRound(i * frames)),
    },
    layers: looks.map((show, i) => ({ show, on: [i * frames, (i + 1) * frames - 1], mode: 'inStep', frame: 0 })),
  }
}
