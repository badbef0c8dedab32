// The plan of a level: a scene, who wants what in it, and what comes of it.
import type { Spots } from '../bubbles/spots.ts'
import type { HandTarget } from '../layout/hand-targets.ts'
import type { Handle, Memory, Sound, Story, Wish } from '../story.ts'

/** The baby's bubble, the one of everybody else, and the one that asks for the first tap. */
export type Asker = 'baby' | 'others' | 'start'
export type Ask = { who: Asker; wish: Wish }

/** Something that happens, and how we say it. */
export type Step = { words: string; act(story: Story): void }

/** A wish, and how the player fulfils it: with a tap, or by carrying something to somebody. */
export type Task = {
  /** Whose wish it is. Where nobody says it, only the hand points. */
  wish?: Ask
  /**
   * It can be begun only while this thing shows this label or frame. Where neither this nor a wish is told: while the
   * hand points at it.
   */
  when?: [thing: string, state: string | number]
  /** What the hand points at: where to tap, and where to bring it. It hides meanwhile if that is plain to see. */
  hand?: HandTarget | [tap: HandTarget, to: HandTarget]
  /** Where to tap. A hit area in somebody stands for all that is seen of him. */
  tap: string | string[]
  /** The picture that follows the finger. */
  carry?: string
  /** What vanishes from its place meanwhile: one for every place to tap. */
  from?: string | string[]
  /** It can be taken only from this frame. */
  ready?: number
  /** Who wants it, or where it belongs, and what is seen there. */
  to?: string | string[]
  /** What happens when the wish appears, when the thing is taken, and when the wish is fulfilled. */
  asked?: Step[]
  taken?: Step[]
  so?: Step[]
}

/** What clips and level tell each other. */
export type Flag = { [Name in keyof Memory]: Memory[Name] extends boolean ? Name : never }[keyof Memory]
/** Wishes that come one after the other, in any order. Each waits until a clip opens the gate. */
export type Round = { gate: 'busy' | 'busy1'; wishes: Ask[]; so?: Step[] }
/** What the level does when a clip has raised a flag, at once or some ticks later. */
export type Cue = { flag: Flag; ticks?: number; meanwhile?: Step[]; so: Step[] }

export type Plan = {
  /** The clip that holds everything. */
  scene: string
  music: [handle: Handle, sound: Sound]
  tasks: Task[]
  /** When the scene has just been made, and when its opening is over. */
  begin?: Step[]
  ready?: Step[]
  /** Where the bubbles hang with their wishes. */
  thoughts?: { baby: Spots; others?: Spots }
  rounds?: Round[]
  cues?: Cue[]
  /** Wishes and thoughts over which the baby doesn't grow impatient. */
  patient?: Wish[]
}
