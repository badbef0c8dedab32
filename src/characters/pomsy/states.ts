// Pomsy's state clips where she stands, at the table and on the elephant.
import type { Clips } from '../../animation/clips.ts'
import { hitArea, stateClip } from '../../animation/states.ts'
import type { Place } from '../../engine/place.ts'
import { aloud, plain, quiet } from './state-sounds.ts'

/** The place of her clips. */
export const at: Place = { x: -2.4, y: -55.2 }
const shadow = (place: Place) => ({ show: 'shadow000', ...place })

const turned = { mirrored: true } as const

export const stateClips: Clips = {
  /** At the camp, beside the tent. */
  Mc_Babystnd34_L: stateClip({
    at,
    above: [hitArea('pomsyhit', { x: -4.2, y: -12.2, scale: [1.463, 1.897] })],
    below: [{ ...shadow({ x: -28.2, y: 174.5, scale: [1.016, 1.318] }), except: ['runpomsy'] }],
    states: {
      normal: quiet('Babystnd34normal'),
      cry: plain('Babystnd34cry'),
      laugh: aloud('laughSND', 'Babystnd34laugh'),
      watch: aloud('watchSND', 'Babystnd34watch'),
      tense: aloud('tensedSND', 'Babystnd34tense'),
      sobbing: aloud('sobbingSND', 'Babystnd34sobing'),
      happy: plain(),
      clap: aloud('clapSND', 'Babystnd34claping'),
      sayok: quiet('Babystnd34ok'),
      ballplay: quiet('Babystnd34ballplay', { name: 'toss' }),
      throwball: quiet('Babystnd34ballthrough'),
      'normal ball': plain(),
      takeball: quiet('Babystnd34pickball'),
      throwfastball: quiet('Babystnd34ballfastthrough'),
      onlytense: aloud('tensedSND', 'Babystnd34onlytensecopy'),
      runpomsy: quiet('Babystnd34run', { name: 'runpomsy' }),
      blank: plain(),
    },
  }),

  /** In the jungle, in the tree. */
  Mc_Babystndtreeback: stateClip({
    at,
    above: [hitArea('pomsyhit', { x: -8.9, y: -25.9, scale: [1.385, 1.94], turn: 1.8 })],
    below: [shadow({ x: -28.2, y: 174.5, scale: [1.016, 1.318] })],
    states: {
      normal: quiet('Babystnd34normaltree'),
      cry: plain('Babystnd34crytree'),
      laugh: aloud('laughSND', 'Babystnd34laughtree'),
      watch: aloud('watchSND', 'Babystnd34watchtree'),
      tense: aloud('tensedSND', 'Babystnd34tensetree'),
      sobbing: aloud('sobbingSND', 'Babystnd34sobingtree'),
      clap: plain(),
      onlytense: aloud('tensedSND', 'Babystnd34onlytensetree'),
      talk: quiet('Babystnd34talkcopy'),
      blank: plain(),
    },
  }),

  /** At the hut and at the cherries. Mirrored ones look to the other side. */
  Mc_Babystnd34_Lhome: stateClip({
    at,
    whole: true,
    above: [hitArea('pomsyhit', { x: -6.3, y: -17.8, scale: [1.447, 2.199] })],
    below: [shadow({ x: 4, y: 174.5, scale: [1.016, 1.318] })],
    states: {
      normal: quiet('Babystnd34normal'),
      cry: plain('Babystnd34cry'),
      laugh: aloud('laughSND', 'Babystnd34laugh', turned),
      watch: aloud('watchSND', 'Babystnd34watch'),
      tense: aloud('tensedSND', 'Babystnd34tense'),
      sobbing: aloud('sobbingSND', 'Babystnd34sobing'),
      happy: plain(),
      clap: aloud('clapSND', 'Babystnd34claping'),
      hii: quiet('Babystnd34aunty'),
      sayhungry: quiet('Babystnd34Yes'),
      lookboy: quiet('Babystnd34lookboy', turned),
      boylaugh: aloud('laughSND', 'Babystnd34laughlookboycopy', turned),
      scare: quiet('Babystnd34lookReptilescared', turned),
      lookstick: quiet('Babystnd34stick', turned),
      sticknormal: quiet('Babystnd34stickcopy', turned),
      hitreptile: quiet('Babystnd34reptilehit', turned),
      godtalk: quiet('Babystnd34God', turned),
      takecherry: quiet('Babystnd34cherriestake'),
      lookup: quiet('Babystnd34normaldadlook'),
      dressyes: quiet('Babystnd34dadyes'),
      Expnormaldress: plain(),
      Exptensedress: plain(),
      Expsobbingdress: plain(),
      blank: plain(),
      turnnormal: quiet('Babystnd34normalcopy', turned),
      turnwatch: aloud('watchSND', 'Babystnd34Godwatch', turned),
      turntense: aloud('tensedSND', 'Babystnd34tensecopy', turned),
      turnsobbing: aloud('sobbingSND', 'Babystnd34sobingcopy', turned),
      turncry: plain('Babystnd34Godcry', turned),
    },
  }),

  /** At the shrine. */
  Mc_Babystnd34_RGod: stateClip({
    at,
    whole: true,
    above: [hitArea('pomsyhit', { x: -6.6, y: -18.6, scale: [1.447, 2.077] })],
    below: [{ ...shadow({ x: -21.4, y: 174.5, scale: [1.016, 1.318] }), except: ['dance'] }],
    states: {
      normal: quiet('Babystnd34Godnormal'),
      cry: plain('Babystnd34Godcry'),
      laugh: aloud('laughSND', 'Babystnd34Godlaugh'),
      watch: aloud('watchSND', 'Babystnd34Godwatch'),
      tense: aloud('tensedSND', 'Babystnd34Godtense'),
      sobbing: aloud('sobbingSND', 'Babystnd34Godsobing'),
      clap: aloud('clapSND', 'Babystnd34Godclaping'),
      aunty: plain(),
      thanks: quiet('Babystnd34Godthanku'),
      dance: quiet('Babystnd34GodDance'),
      blank: plain(),
      herethere: quiet('Babystnd34Godlookht'),
    },
  }),

  /** In her dress: in the bath, outside it, and at the drums. */
  Mc_Babystnd34bath: stateClip({
    at,
    whole: true,
    above: [hitArea('pomsyhit', { x: -5.4, y: -15.9, scale: [1.447, 2.106] })],
    below: [{ ...shadow({ x: -28.2, y: 174.5, scale: [1.016, 1.318] }), except: ['comeout', 'dance'] }],
    states: {
      normal: quiet('jacketOrDress'),
      cry: plain('Babystnd34Bcry'),
      laugh: aloud('laughSND', 'Babystnd34Blaugh'),
      watch: aloud('watchSND', 'Babystnd34Bwatch'),
      tense: aloud('tensedSND', 'Babystnd34Btense'),
      sobbing: aloud('sobbingSND', 'Babystnd34Bsobing'),
      happy: plain(),
      clap: plain('Babystnd34Bclaping'),
      lipsing: plain(),
      'only tense': plain(),
      'normal eye close': plain('Babystnd34Bnormaleyeclose'),
      comeout: quiet('babystndcome', { at: { x: -6.2, y: -34.3 } }),
      dancetalk: quiet('Babystnd34dancelipsing'),
      dance: quiet('Babystnd34Bdance'),
      blank: plain(),
    },
  }),

  /** At the table. */
  Mc_Babystnd34sitting: stateClip({
    at,
    whole: true,
    above: [hitArea('pomsyhit', { x: -6.3, y: -85.7, scale: [1.447, 1.399] })],
    below: [shadow({ x: -6.7, y: 90.2, scale: [0.992, 1.319] })],
    states: {
      normal: quiet('Babystnd34sittingnormal'),
      cry: plain('Babystnd34sittingcry'),
      laugh: aloud('laughSND', 'Babystnd34sittinglaugh'),
      watch: aloud('watchSND', 'Babystnd34sittingwatch'),
      tense: aloud('tensedSND', 'Babystnd34sittingtense'),
      sobbing: aloud('sobbingSND', 'Babystnd34sittingsobing'),
      happy: plain(),
      clap: aloud('clapSND', 'Babystnd34sittingclaping'),
      ' lipsing': plain(),
      'only tense': plain(),
      tastetalk: quiet('Babystnd34lipsingtasty'),
      eat: quiet('Babystnd34sittingeat'),
      'eat laugh ': plain(),
      drink: quiet('Babystnd34sittingwtrdrink'),
      rattle: aloud('laughSND', 'Babystnd34sittingRattlelaugh'),
      rattlenormal: quiet('Babystnd34sittingnormalrattle'),
      rattlewatch: aloud('watchSND', 'Babystnd34sittingwatchrattle'),
      dogtalk: quiet('Babystnd34sittingdogtalk'),
      blank: plain(),
    },
  }),

  /** On the elephant, behind the boy. */
  Mc_Babynewdress: stateClip({
    at,
    states: {
      normal: quiet('Babystnd34normalnewdress'),
      laugh: aloud('laughSND', 'Babystnd34laughnewdress'),
      watch: aloud('watchSND', 'Babystnd34watchnewdress'),
      tense: aloud('tensedSND', 'Babystnd34tensenewdress'),
      sobbing: aloud('sobbingSND', 'Babystnd34sobingnewdress'),
      cry: plain('Babystnd34sittingcry'),
      clap: aloud('clapSND', 'Babystnd34clapingnewdress'),
      bye: quiet('Babystnd34newdressbye'),
    },
  }),
}
