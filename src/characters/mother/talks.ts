// What Pomsy's mother says: that the soup is ready, that Pomsy is cold, and OK.
import type { Clips } from '../../animation/clips.ts'
import { rests, runs } from '../../animation/frames.ts'
import { type Changes, over } from '../../animation/rig.ts'
import { voice } from '../../animation/speech.ts'
import { talk } from '../../animation/talk.ts'
import { does, seated, sitting } from './figure.ts'
import { hidePot, pot, showPot } from './pot.ts'

export const says = voice('texbmom', { x: 20, y: -98, scale: 0.106 }, { x: 94, y: -138, scale: 0.54 })
/** By frame: her lips move, then stop on one of their drawings. */
const lips = (from: number, to: number, rest: number, back: number): Changes['mouth'] => ({
  [from]: runs(),
  [to]: rests(rest),
  [back]: 0,
})
const openHand = (from: number, to: number): Changes[string] => ({ [from]: 6, [to]: 0 })

export const talks: Clips = {
  /** To her family, when the fire burns. */
  Mom_lipsing: talk([6, 30, 7], ({ turned, leaves, back }) => ({
    figure: seated({ eyes: 'motherToFamily', lips: 'lipsing' }),
    joints: sitting,
    pose: does({ near: [-38, 16, 176] }, { head: -4, torso: { turn: -1, y: -1 } }),
    gesture: does({ near: [-34, 20, 190] }, { head: { turn: 1, y: 1 }, torso: 1 }),
    says: says('soupIsReady'),
    babble: { from: turned - 1, to: leaves - 1, turns: 2, silent: true },
    changes: { mouth: lips(turned, leaves, 41, back), nearHand: openHand(4, back - 3) },
    next(_, story) {
      story.ask('pomsy', 'normaljacket')
      story.responseTime = 0
      story.showPHint('h_spoon1')
      story.ask('mom', 'normal')
    },
  })),

  /** She hugs herself and shivers. */
  Mom_lipsingcold: talk([6, 23, 6], ({ turned, back }) => ({
    figure: seated({ lips: 'lipsingcopy3', eyes: 'mom_eye_01sad' }),
    joints: sitting,
    pose: does({ near: [20, 28, -110] }, { mane: 4, head: { turn: -3, x: -0.6, y: 1.5 }, torso: { turn: -1, x: -0.8, y: 1 } }),
    gesture: does({ near: [21, 27, -112] }, { mane: 8, head: { turn: 0, x: 0.6, y: 2 }, torso: { turn: 0, x: 0.8, y: 1 } }),
    pace: 4,
    says: says('coldWind'),
    babble: { from: turned - 1, turns: 5, silent: true },
    changes: { mouth: { [turned]: runs(), [back]: rests() } },
    next(_, story) {
      story.responseTime = 0
      story.showPHint('h_jacket')
      story.ask('mom', 'tense')
    },
  })),

  /** To her husband, who will look after their girl: so they all cheer. */
  Mom_ok: talk([8, 22, 8], ({ turned, leaves }) => ({
    figure: over(seated({ eyes: 'motherToFamily', lips: 'lipsing' }), 'nearHand'),
    joints: sitting,
    pose: does({ near: [-17, -2] }, { head: 4, nearShoulder: { x: 3, y: -1 } }),
    gesture: does({ near: [-18, 0] }, { head: { turn: 7, y: 2 }, nearShoulder: { x: 3, y: -1 } }),
    pace: 11,
    above: [pot],
    says: says('ok'),
    changes: { mouth: lips(turned, 18, 10, leaves) },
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
  })),
}
