// Pomsy's state clip on her rock in the jungle.
import type { Clips } from '../../../animation/clips.ts'
import { hitArea, type State, stateClip } from '../../../animation/states.ts'
import type { Place } from '../../../engine/place.ts'
import { aloud, plain, quiet } from '../state-sounds.ts'

/** The place of her clips. */
export const at: Place = { x: 2, y: -27 }

const states: Record<string, State> = {
  afraid: quiet('babysitting_jungle_afraid'),
  normalsobbing: aloud('sobbingSND', 'babysitting_jungle_sobiing'),
  cry: plain('babysitting_jungle_Cry'),
  normal: quiet('babysitting_jungle_norml'),
  laugh: aloud('laughSND', 'babysitting_jungle_Happy'),
  laugh1: aloud('laughSND', 'babysitting_jungle_Happycopy'),
  watch: aloud('watchSND', 'babysitting_jungle_wacth'),
  tense: aloud('tensedSND', 'babysitting_jungle_tensewacth'),
  sobbing: aloud('sobbingSND', 'babysitting_jungle_sobbing'),
  happy: plain(),
  darktalk: quiet('babysitting_jungle_lipsingdrak'),
  think: quiet('babysitting_jungle_think'),
  helptalk: plain(),
  lookstone: quiet('babysitting_jungle_lookstone'),
  lookmogli: quiet('babysitting_jungle_stonenorml'),
  lookfirestone: quiet('babysitting_jungle_normalstone'),
  fire: quiet('babysitting_jungle_stonerub'),
  hungry: quiet('babysitting_jungle_hungry'),
  hide: quiet('babyHidetreeback'),
  removecandy: quiet('babysitting_jungle_candy'),
  eatcandy: quiet('babysitting_jungle_candyeat'),
  'shock candy': plain(),
  sobbingcandy: aloud('sobbingSND', 'babysitting_jungle_sobbingcandy'),
  shock: quiet('babysitting_jungle_shock'),
  eatbanana: quiet('babysitting_jungle_bananaeat'),
  throwstone: quiet('babysitting_jungle_throwstone'),
  eathoney: quiet('babysitting_jungle_honeyeat'),
  intro: quiet('babysitting_jungle_lipsing1'),
  /** While she is carried, she can be put down here. */
  blank: plain('hit', { at: { x: 0, y: 50, scale: [1.449, 0.766] } }),
  bhalutense: aloud('tensedSND', 'babysitting_bhalu_tensewacthcopy'),
  lookbees: quiet('babysitting_clap'),
  clap: aloud('clapSND', 'babysitting_jungle_clap'),
  hurray: quiet('baby34sitting_hurraycopy'),
  saythanks: quiet('babysitting_jungle_lipsing1copy'),
}
/** Effects in front of her in some states. */
const overlays = {
  darktalk: 'babysitting_jungle_lipsingdraktxt',
  helptalk: 'babysitting_jungle_lipsinghelptxtbox',
  fire: 'babysitting_jungle_stonerubfire',
  throwstone: 'babysitting_jungle_throwstonecopy',
}

export const stateClips: Clips = {
  Mc_baby34sittingjungle: stateClip({
    at,
    states,
    above: [
      { ...hitArea('pomsyhit', { x: 18, y: -8, scale: [1.018, 1.106] }), except: ['blank'] },
      ...Object.entries(overlays).map(([label, show]) => ({ show, ...at, only: [label] })),
    ],
    below: [{ show: 'shadow000', x: 12, y: 92, scale: [0.86, 0.72], except: ['hide', 'blank'] }],
  }),
}
