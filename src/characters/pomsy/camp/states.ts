// Pomsy's state clip on her mat at the camp.
import type { Clips } from '../../../animation/clips.ts'
import { hitArea, type State, stateClip } from '../../../animation/states.ts'
import type { Place } from '../../../engine/place.ts'
import { aloud, plain, quiet } from '../state-sounds.ts'

/** The place of her clips. */
export const at: Place = { x: -11, y: -57.9 }

/** Her moods follow each other by these labels; with the puppy in her lap by the order of the frames. */
const states: Record<string, State> = {
  normal: quiet('baby34sitting_normal'),
  cry: plain('baby34sitting_Cry'),
  laugh: aloud('laughSND', 'baby34sittingHappy'),
  watch: aloud('watchSND', 'baby34sittingwacth'),
  tense: aloud('tensedSND', 'baby34sittingtensewacth'),
  sobbing: aloud('sobbingSND', 'baby34sittingsobbing'),
  happy: plain('baby34sittinglaugh'),
  Expnormaldog: quiet('baby34sitting_normaldog'),
  Exptensedog: aloud('tensedSND', 'baby34sittingtensewacthdog'),
  Expsobbingdog: aloud('sobbingSND', 'baby34sittingsobbingdog'),
  doglaugh: aloud('laughSND', 'baby34sittingHappydog'),
  watchdog: aloud('watchSND', 'baby34sittingwacthdog'),
  'normal comb': plain(),
  combing: quiet('baby34sitting_normalcombing'),
  endcomb: plain(),
  feelcold: quiet('baby34sitting_feelcold'),
  holddog: quiet('baby34sitting_feelcoldloop'),
  dogjump: quiet('baby34sitting_dogjump'),
  cold: quiet('baby34sitting_feelcoldlooppomsy'),
  normaljacket: quiet('baby34sitting_normaljaket'),
  cryjacket: plain('baby34sitting_Cryjaket'),
  laughjacket: aloud('laughSND', 'baby34sittingHappyjaket'),
  watchjacket: aloud('watchSND', 'baby34sittingwacthjaket'),
  tensejacket: aloud('tensedSND', 'baby34sittingtensewacthjaket'),
  sobbingjacket: aloud('sobbingSND', 'baby34sittingsobbingjaket'),
  lookbowl: quiet('baby34sitting_normaljaketlookbowl'),
  'laugh jaket': plain(),
  lookdad: quiet('baby34sitting_dadlook'),
  momtalk: quiet('baby34sitting_momlooklips'),
  lookmom: quiet('baby34sitting_normallookmom'),
  drinksoup: quiet('baby34sitting_soupdrink'),
  juice: quiet('baby34sitting_juice'),
  sayno: quiet('baby34sitting_no'),
  tensemood: aloud('tensedSND', undefined, { like: 'tensejacket' }),
  hurray: quiet('baby34sitting_hurray'),
  think: quiet('baby34sitting_thinks'),
  dadtalk: quiet('baby34sitting_dadtalk'),
  blank: plain(),
}

export const stateClips: Clips = {
  Mc_baby34sitting: stateClip({
    at,
    states,
    above: [
      // While she hugs the puppy, this area is only her lap. A tap on the rest of her counts, too.
      {
        ...hitArea('pomsyhit', { x: 4.1, y: -32, scale: [1.02, 1.26] }),
        in: { holddog: { x: -13.4, y: 6.3, scale: [0.96, 0.6] } },
      },
    ],
    below: [{ show: 'shadow000', x: 11.9, y: 73, scale: [0.819, 0.959] }],
  }),
}
