// At the camp, whoever has nothing to do sees who speaks, who laughs, who plays and who is unhappy.
import { beats, each } from '../library/frames.ts'
import type { Definition, Script } from '../stage/definition.ts'
import type { Story } from '../story.ts'

export type Sees = (story: Story) => boolean
const does = (story: Story, who: string, what: RegExp): boolean => what.test(story.find(who)?.label ?? '')

/** Parents see who needs them, and their girl at play. */
const calls = /talk|say|sleepy|tense|sob|cry|ball/i
export const somebodyCalls: Sees = (story) =>
  does(story, 'mom', calls) || does(story, 'dad', calls) || calls.test(story.currentBaby?.label ?? '')
/** Pomsy sees her father, and what the puppy is up to. */
export const fatherIsHeard: Sees = (story) => does(story, 'dad', /^(talk|laugh)/)
export const somethingIsUp: Sees = (story) =>
  does(story, 'dad', /^talk/) || does(story, 'dog1', /pickball/) || does(story, 'playdog', /runjungle/)

/** Two looks that blink alike. From one moment to the next the eyes may turn from one to the other. */
export function turning(sees: Sees, frames: number, own: string, other: string): Definition {
  const turns: Script = (clip, story) => {
    if (sees(story) !== clip.frame >= frames) clip.playFrom((clip.frame + frames) % (2 * frames))
  }
  const goesRound = (from: number): Record<number, Script> => ({ [from + frames - 1]: (clip) => clip.playFrom(from) })
  return {
    frames: 2 * frames,
    scripts: { ...each(beats(0, 6, frames / 3), (frame) => ({ [frame]: turns })), ...goesRound(0), ...goesRound(frames) },
    layers: [
      { show: own, on: [0, frames - 1], mode: 'inStep', frame: 0 },
      { show: other, on: [frames, 2 * frames - 1], mode: 'inStep', frame: 0 },
    ],
  }
}
