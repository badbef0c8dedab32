// Standing Pomsy as the levels hold her: a state for all she does.
import type { Clips } from '../../library/clips.ts'
import { hitArea, wrapper } from '../../library/wrapper.ts'
import type { Layer } from '../../stage/definition.ts'
import type { Place } from '../../stage/place.ts'
import { mood, plain, quiet } from './wrapper.ts'

/** Where her clips lie in them. */
export const at: Place = { x: -2.4, y: -55.2 }
const shadow = (place: Place, on: Layer['on']): Layer => ({ show: 'shadow000', ...place, on })

export const wrappers: Clips = {
  /** At the camp, beside the tent. */
  Mc_Babystnd34_L: wrapper({
    at,
    above: [hitArea('pomsyhit', { x: -4.2, y: -12.2, scale: [1.463, 1.897] }, [0, 15])],
    below: [shadow({ x: -28.2, y: 174.5, scale: [1.016, 1.318] }, [0, 14])],
    states: {
      normal: quiet('Babystnd34normal'),
      cry: plain('Babystnd34cry'),
      laugh: mood('laughSND', 'Babystnd34laugh'),
      watch: mood('watchSND', 'Babystnd34watch'),
      tense: mood('tensedSND', 'Babystnd34tense'),
      sobbing: mood('sobbingSND', 'Babystnd34sobing'),
      happy: plain(),
      clap: mood('clapSND', 'Babystnd34claping'),
      sayok: quiet('Babystnd34ok'),
      ballplay: quiet('Babystnd34ballplay'),
      throwball: quiet('Babystnd34ballthrough'),
      'normal ball': plain(),
      takeball: quiet('Babystnd34pickball'),
      throwfastball: quiet('Babystnd34ballfastthrough'),
      onlytense: mood('tensedSND', 'Babystnd34onlytensecopy'),
      runpomsy: quiet('Babystnd34run', { name: 'runpomsy' }),
      blank: plain(),
    },
  }),
}
