// At the camp, whoever has nothing to do sees who speaks, and who is unhappy.
import { beats, each } from '../library/frames.ts'
import type { Definition, Script } from '../stage/definition.ts'
import type { Story } from '../story.ts'

/** States in which the others turn to somebody. */
const calls = /talk|say|sleepy|tense|sob|cry/i
const somebodyCalls = (story: Story): boolean =>
  [story.find('mom'), story.find('dad'), story.currentBaby].some((one) => one && calls.test(one.label))

/** Two looks that blink alike. From one moment to the next the eyes may turn from one to the other. */
export function attentive(ahead: string, toFamily: string, frames: number): Definition {
  const turns: Script = (clip, story) => {
    if (somebodyCalls(story) !== clip.frame >= frames) clip.playFrom((clip.frame + frames) % (2 * frames))
  }
  const goesRound = (from: number) => ({ [from + frames - 1]: ((clip) => clip.playFrom(from)) as Script })
  return {
    frames: 2 * frames,
    scripts: { ...each(beats(0, 6, frames / 3), (frame) => ({ [frame]: turns })), ...goesRound(0), ...goesRound(frames) },
    layers: [
      { show: ahead, on: [0, frames - 1], mode: 'inStep', frame: 0 },
      { show: toFamily, on: [frames, 2 * frames - 1], mode: 'inStep', frame: 0 },
    ],
  }
}
