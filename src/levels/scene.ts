// What the scenes of all levels are made of.
import type { Frames, Layer, Mask } from '../stage/definition.ts'
import type { Place } from '../stage/place.ts'
import type { Held } from './hand.ts'

/** There only on these frames. */
export const during = (on: Frames, layers: Layer[]): Layer[] => layers.map((layer) => ({ ...layer, on }))

// Before everything else: hands, and the buttons that lead elsewhere.
export const bigHand = (x: number, y: number): Layer => ({
  show: 'bighandprog',
  name: 'bighand',
  x,
  y,
  scale: 1.441,
  turn: 2.5,
  deaf: true,
})
export const hand = (show: string, held: Held): Layer => ({ show, name: 'hand', ...held, deaf: true })
export const links: Layer[] = [
  { show: 'Symbol30copy', name: 'BtnFacebook', x: 38.8, y: 35 },
  { show: 'Symbol9copy', name: 'BtnYouTube', x: 114.8, y: 35.2 },
  { show: 'Symbol19copy', name: 'fullScreenBtn', x: 190.3, y: 35 },
  { show: 'Symbol1copy2', name: 'BtnBrand', x: 650.1, y: 35.1, scale: 0.9, button: true },
  { show: 'moreGamescopy2', name: 'moreBtn', x: 48.8, y: 433.8, scale: [0.741, 0.733] },
]
export const bubble = (show: string, name: string, place: Place): Layer => ({ show, name, ...place, deaf: true })

/** What the player can carry: it waits beside the stage, as big and as it faces in the finger's hand. */
export const copies = (table: Record<string, Place & { show: string }>): Layer[] =>
  Object.entries(table).map(([name, copy]) => ({ name, ...copy }))

/** Where things are tapped and put down: middle and size, and how far they are turned. */
export const areas = (table: Record<string, [x: number, y: number, width: number, height: number, turn?: number]>): Layer[] =>
  Object.entries(table).map(([name, [x, y, width, height, turn = 0]]) => ({
    show: 'hit',
    name,
    x,
    y,
    turn,
    scale: [width / 113.9, height / 176.3],
    whole: true,
  }))

/** So many frames it takes until a scene is uncovered. */
const uncovering = 15
/** A hole that grows and drifts a little: through it the next scene is seen over the one before. */
export const hole = (from: number, [x, y]: [number, number], [toX, toY]: [number, number]): Mask => ({
  keys: {
    [from]: { outline: 'M-1 0a1 1 0 1 0 2 0a1 1 0 1 0-2 0z', x, y, scale: 3.3, jump: true },
    [from + uncovering - 1]: { x: toX, y: toY, scale: 467.5 },
    [from + uncovering]: { outline: null, jump: true },
  },
})

/**
 * Something in a scene. While that is being uncovered nobody acts yet: in a character's place stands its idle loop,
 * which comes round when play begins. What isn't there at first is told as `false`.
 */
export type Thing = Layer & { before?: false | (Place & { show: string; loop?: number }) }
export const playing = (things: Thing[]): Layer[] => things.map(({ before, ...layer }) => layer)
export const uncovered = (things: Thing[], from: number, mask: Mask): Layer[] =>
  things.flatMap(({ before, name, keys, ...layer }): Layer[] => {
    if (before === false) return []
    const { loop, ...still } = before ?? {}
    const inStep: Partial<Layer> = loop ? { mode: 'inStep', frame: loop - (uncovering % loop) } : {}
    return [{ ...layer, ...still, ...inStep, mask, on: [from, from + uncovering - 1] }]
  })
