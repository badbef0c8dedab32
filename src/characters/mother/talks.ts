// Pomsy's mother says something: that soup is ready, that her girl is cold, and that she would like to go to bed.
import type { Clips } from '../../library/clips.ts'
import { hang } from '../../library/move.ts'
import { type Changes, type Figure, over, play } from '../../library/rig.ts'
import { type Speech, speech } from '../../library/speech.ts'
import { talk } from '../../library/talk.ts'
import { atLast } from '../../library/turns.ts'
import type { Definition } from '../../stage/definition.ts'
import { does, seated, sitting } from './figure.ts'
import { hidePot, pot, showPot } from './pot.ts'

const says = (line: number): Omit<Speech, 'frames'> => ({
  bubble: 'texbmom',
  line,
  from: { x: 20, y: -98, scale: 0.106 },
  to: { x: 94, y: -138, scale: 0.54 },
})
/** Her lips run from one frame to the next, then rest on a frame of theirs. */
const lips = (from: number, to: number, rest: number, back: number): Changes['mouth'] => ({
  [from]: { mode: 'inStep', frame: 0 },
  [to]: { mode: 'still', frame: rest },
  [back]: { frame: 0 },
})
const openHand = (from: number, to: number): Changes[string] => ({ [from]: { frame: 6 }, [to]: { frame: 0 } })

/** The pot stands before all that she does there. */
const withSpeech = (told: Definition, words: Speech): Definition => ({ ...told, layers: [speech(words), ...told.layers] })
const behindPot = (told: Definition): Definition => ({ ...told, layers: [pot, ...told.layers] })

/** Her hand at her mouth, and how wide it opens. */
const yawns = (turn: number, wide: number) =>
  does(
    { near: [-6, -10 - turn, -148] },
    { head: { turn: -turn, y: -1 }, nearShoulder: { x: 6, y: -3 }, torso: { y: -turn / 3 }, lips: { scale: [1, wide] } },
  )
/** She tells it with her other hand. */
const explains = (head: number, x = 0, y = 0) => does({ far: [53 + x, 17 + y, 200 + 2 * x] }, { head, torso: { turn: head / 4 } })
/** Her eyes almost fall shut, and so does she. */
const nodsOff = does({ far: [46, 34, 190] }, { head: { turn: 15, x: 3, y: 3 }, torso: { turn: 4, y: 2 } })

/** After her yawn she has another mouth, for talking. */
const { mouth, ...rest } = seated({ eyes: 'mom_eye_01feelsleepy' })
const sleepy: Figure = {
  'mouth that talks': { ...mouth, show: 'lipsing', on: [41, 168] },
  mouth: {
    ...mouth,
    on: [
      [0, 40],
      [169, 179],
    ],
  },
  ...rest,
}

export const talks: Clips = {
  /** To her family, when the fire burns. */
  Mom_lipsing: talk({
    figure: seated({ lips: 'lipsing' }),
    joints: sitting,
    pose: does({ near: [-38, 16, 176] }, { head: -4, torso: { turn: -1, y: -1 } }),
    gesture: does({ near: [-34, 20, 190] }, { head: { turn: 1, y: 1 }, torso: 1 }),
    frames: [6, 36, 43],
    says: says(0),
    babble: { from: 5, to: 35, turns: 2, silent: true },
    changes: { mouth: lips(6, 36, 41, 43), nearHand: openHand(4, 40) },
    next(_, story) {
      story.ask('pomsy', 'normaljacket')
      story.responseTime = 0
      hang(story, 'phint', 280, 135)
      story.showPHint('h_spoon1')
      story.ask('mom', 'normal')
    },
  }),

  /** She hugs herself and shivers. */
  Mom_lipsingcold: talk({
    figure: seated({ lips: 'lipsingcopy3', eyes: 'mom_eye_01sad' }),
    joints: sitting,
    pose: does({ near: [20, 28, -110] }, { head: { turn: -3, x: -0.6, y: 1.5 }, torso: { turn: -1, x: -0.8, y: 1 } }),
    gesture: does({ near: [21, 27, -112] }, { head: { turn: 0, x: 0.6, y: 2 }, torso: { turn: 0, x: 0.8, y: 1 } }),
    pace: 4,
    frames: [6, 29, 35],
    says: says(4),
    babble: { from: 5, to: 29, turns: 5, silent: true },
    changes: { mouth: { 6: { mode: 'inStep', frame: 0 }, 35: { mode: 'still', frame: 0 } } },
    next(_, story) {
      story.responseTime = 0
      story.showPHint('h_jacket')
      story.ask('mom', 'tense')
    },
  }),

  /** To her husband, who will look after their girl: so they all cheer. */
  Mom_ok: behindPot(
    talk({
      figure: over(seated({ lips: 'lipsing' }), 'nearHand'),
      joints: sitting,
      pose: does({ near: [-17, -2] }, { head: 4, nearShoulder: { x: 3, y: -1 } }),
      gesture: does({ near: [-18, 0] }, { head: { turn: 7, y: 2 }, nearShoulder: { x: 3, y: -1 } }),
      pace: 11,
      frames: [8, 30, 38],
      says: says(2),
      changes: { mouth: lips(8, 18, 10, 30) },
      scripts: { 0: (_, story) => hidePot(story) },
      next(_, story) {
        story.once('momLaughSND', 'MomLaugh')
        story.once('dadLaughSND', 'DadLaugh')
        story.once('hurraySND', 'HurraySound')
        story.ask('dad', 'laugh')
        story.currentBaby?.goto('hurray')
        showPot(story, 'lessSoup')
        story.ask('mom', 'laugh')
      },
    }),
  ),

  /** She yawns, and almost falls asleep while she says so. */
  Mom_feelsleepy: behindPot(
    withSpeech(
      play(
        over(sleepy, 'nearHand'),
        sitting,
        {
          0: {},
          7: yawns(2, 1),
          11: yawns(4, 1),
          24: yawns(9, 1.35),
          31: yawns(7, 1.25),
          40: does({ near: [-2, 44, -110] }, { head: 3, torso: { y: 1 } }),
          49: explains(3),
          59: explains(-1, 3, 3),
          69: explains(4),
          79: nodsOff,
          83: nodsOff,
          87: explains(-4, 2, -3),
          97: explains(3),
          109: explains(-2, 3, 3),
          121: explains(4),
          133: explains(-1, 3, 3),
          145: explains(5),
          157: explains(1, 2, 2),
          169: explains(3),
          179: {},
        },
        {
          changes: {
            eyes: {
              0: { mode: 'inStepOnce', frame: 0 },
              9: { mode: 'still', frame: 7 },
              34: { frame: 9 },
              77: { frame: 7 },
              86: { frame: 9 },
            },
            mouth: {
              7: { frame: 6 },
              10: { frame: 5 },
              38: { frame: 0 },
              49: { mode: 'inStep', frame: 0 },
              169: { mode: 'still', frame: 0 },
            },
            farHand: { 45: { frame: 3 }, 175: { frame: 0 } },
          },
          scripts: {
            0: (_, story) => hidePot(story),
            11: (_, story) => story.play('YawnSound'),
            49: (_, story) => story.currentBaby?.goto('lookmom'),
            179: atLast((_, story) => {
              story.ask('dad', 'talk')
              showPot(story, 'lessSoup')
              story.ask('mom', 'normal')
            }),
          },
        },
      ),
      { ...says(1), frames: [40, 49, 169, 179], later: { 84: 5 } },
    ),
  ),
}
