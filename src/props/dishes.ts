// The village meal: plates and dishes, the bread, and the tray on which all of it comes.
import { arranged, inPlate } from '../../art/village/arranged.ts'
import { layers } from '../library/arranged.ts'
import type { Clips } from '../library/clips.ts'
import type { Layer } from '../stage/definition.ts'
import type { Place } from '../stage/place.ts'
import { pickable, thing } from './looks.ts'

const steam: Layer = { show: 'smoke01', name: 'smoke1', y: -6, scale: [0.1, 0.12] }
/** Carried about, and beside the dog, it is no more than a haze. */
const haze: Layer = { ...steam, filter: { blur: [5, 5] } }
const shade = (x = 0): Layer => ({ show: 'xcvcvcvcx', x, y: 22, scale: [1.15, 1.2] })

const [front, leg, back] = layers(inPlate.back, inPlate.leg, inPlate.front)
const gravy = layers(inPlate.gravy)
const full = (vapour: Layer): Layer[] => [front, vapour, leg, ...gravy, back]
const eaten = (vapour: Layer): Layer[] => [front, vapour, ...gravy, back]
const dish = (vapour: Layer): Layer[] => [front, vapour, leg, back]

/** Full, gone, and with nothing but gravy left. */
const plate = (shadow: Layer) =>
  thing([{ shows: [...full(steam), shadow], taken: true }, {}, { shows: [...eaten(steam), shadow] }])

const [third, second, first] = layers(...arranged.bread.shows)
const loaves = (place: Place, ...shown: Layer[]): Layer => ({ show: { layers: shown }, ...place })

/** Where everything lies on the tray. */
const [dogs, bread, middle, left, behind, slab] = layers(...arranged.tray.shows)
const onTray = (shown: (layer: Layer) => Layer['show'], slabShown: Layer['show']) => ({ shown, slabShown })

export const dishes: Clips = {
  chickensoupcopy2: pickable([...full(steam), shade()]),
  chickensoup: plate(shade()),
  chickensoupcopy: plate(shade(-3)),
  /** The dog's. */
  chickensoupcopy3: pickable([...dish(steam), shade()]),
}
