// Whoever has nothing to do sees what goes on: who speaks, laughs, plays or comes, and what the player carries past.
import { beats, each } from '../animation/frames.ts'
import type { Clip } from '../engine/clip.ts'
import type { Definition, Script } from '../engine/definition.ts'
import type { Story } from '../story.ts'

/** Whether it is to be seen now, for somebody with these eyes. */
type Seen = (story: Story, eyes: Clip) => boolean

/** One of them is in such a state. */
function does(states: Record<string, RegExp>): Seen {
  const all = Object.entries(states)
  return (story) => all.some(([who, what]) => what.test(story.find(who)?.label ?? ''))
}
/** Elsewhere there is nobody of that name. */
const inLevel =
  (level: number, sees: Seen): Seen =>
  (story, eyes) =>
    story.currentLevel === level && sees(story, eyes)
/** The player carries something, so far to the right of the eyes as their owner is drawn. */
const carried =
  (where: (x: number) => boolean): Seen =>
  ({ inHand }, { holder }) => {
    const { x, y } = inHand?.toStage(0, 0) ?? { x: 0, y: 0 }
    return !!inHand && !!holder && where(holder.toLocal(x, y).x)
  }
const calls = /talk|say|sleepy|tense|sob|cry|ball|laugh|fire/i
const parentCalls = does({ mom: calls, dad: calls })

const sights = {
  carriedLeft: carried((x) => x < -50),
  carriedBefore: carried((x) => Math.abs(x) <= 50),
  carriedRight: carried((x) => x > 50),

  // At the camp
  /** Somebody of the family needs the others, or Pomsy plays. */
  familyCalls: (story, eyes) => parentCalls(story, eyes) || calls.test(story.currentBaby?.label ?? ''),
  fatherIsHeard: does({ dad: /^(talk|laugh)/ }),
  /** Father speaks, or the puppy has plans. */
  somethingIsUp: inLevel(1, does({ dad: /^talk/, dog1: /pickball/, playdog: /runjungle/ })),

  // In the village
  boyPrays: inLevel(3, does({ boy: /^godtalk/ })),
  /** In the end it is off the stage. */
  lizardRuns: (story) => (story.find('reptile.runreptile')?.frame ?? 105) < 90,
  motherCalls: does({ foodmom: /^foodready/ }),
  /** The puppy comes to the table, and gets his dish; later the elephant comes. */
  animalsCome: does({ dog: /^(come|pickleg)/, elephant: /^come/ }),
  boySpeaks: does({ eatboy: /^talk/ }),
  hostsSpeak: does({ eatboy: /^talk/, foodmom: /^thanks/ }),
  pomsyIsHeard: does({ eatpomsy: /talk|^rattle$/ }),
} satisfies Record<string, Seen>

/** Where somebody looks for what; the first one that is to be seen counts. */
export type Glances<Look> = Partial<Record<keyof typeof sights, Look>>
type Look = string | Definition

/** Looks that blink alike: from one moment to the next the eyes may turn from one to the other, or back to their own. */
export function seeing(frames: number, own: Look, glances: Glances<Look>): Definition {
  const seen = Object.keys(glances).map((sight) => sights[sight as keyof typeof sights])
  const looks = [own, ...Object.values(glances)]
  // After its last frame each has one more that is never seen: there it goes round.
  const apart = frames + 1
  const turns: Script = (clip, story) => {
    const now = seen.findIndex((sees) => sees(story, clip)) + 1
    if (now !== Math.floor(clip.frame / apart)) clip.playFrom(now * apart + (clip.frame % apart))
  }
  const goesRound = (from: number): Record<number, Script> => ({ [from + frames]: (clip) => clip.playFrom(from) })
  return {
    frames: looks.length * apart,
    scripts: {
      ...each(beats(0, 6, (looks.length * apart) / 6), (frame) => ({ [frame]: turns })),
      ...each(looks, (_, i) => goesRound(i * apart)),
    },
    layers: looks.map((show, i) => ({ show, on: [i * apart, i * apart + frames - 1], mode: 'inStep', frame: 0 })),
  }
}

/**
 * In five blinks a parent looks ahead, and once to the family. Told are the frames of a blink, and the one on which the lids
 * are shut.
 */
export function watchful(blink: number, shut: number, ahead: string, toFamily: string, glances: Glances<string>): Definition {
  const [there, back] = [3 * blink + shut, 4 * blink + shut]
  const still = { mode: 'inStep', frame: 0 } as const
  const own: Definition = {
    frames: 5 * blink,
    layers: [
      { show: ahead, ...still, on: [0, there - 1] },
      { show: toFamily, ...still, frame: shut, on: [there, back - 1] },
      { show: ahead, ...still, frame: shut, on: [back, 5 * blink - 1] },
    ],
  }
  return seeing(5 * blink, own, { ...glances, familyCalls: toFamily })
}
