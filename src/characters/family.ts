// At the camp, whoever has nothing to do sees who speaks, who laughs, and who is unhappy.
import { beats, each } from '../library/frames.ts'
import type { Definition, Script } from '../stage/definition.ts'
import type { Story } from '../story.ts'

/** States in which the others turn to somebody. */
const calls = /talk|say|sleepy|tense|sob|cry/i
const somebodyCalls = (story: Story): boolean =>
  [story.find('mom'), story.find('dad'), story.currentBaby].some((one) => one && calls.test(one.label))
const fatherIsHeard = (story: Story): boolean => /talk|laugh/.test(story.find('dad')?.label ?? '')

/** Two looks that blink alike. From one moment to the next the eyes may turn from one to the other. */
function turning(sees: (story: Story) => boolean, frames: number, own: string, other: string): Definition {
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
/** A parent, who looks ahead until somebody calls. */
export const attentive = (frames: number, ahead: string, toFamily: string): Definition =>
  turning(somebodyCalls, frames, ahead, toFamily)
/** Pomsy, who looks to her mother until her father is heard. */
export const betweenParents = (frames: number, toMother: string, toFather: string): Definition =>
  turning(fatherIsHeard, frames, toMother, toFather)
