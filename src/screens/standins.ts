// Friends of the later levels, until they learn to move: each makes room as soon as the library has the real one.
import { type Figure, play } from '../library/rig.ts'
import type { Definition, Layer } from '../stage/definition.ts'

const part = (show: string, x: number, y: number, more: Partial<Layer> = {}): Layer => ({ show, x, y, ...more })
/** They breathe and nod a little. */
function breathing(figure: Figure, head: string[], neck: [number, number], nod = 1.6, frames = 25): Definition {
  const joints = { head: { at: neck, moves: head } }
  const half = Math.floor(frames / 2)
  return play(figure, joints, { 0: {}, [half]: { head: { turn: nod, y: 0.8 } }, [frames - 1]: {} })
}

const near = 0.395
const far = 0.376
const monkey: Figure = {
  eyes: part('monkeyeyes', -27, -24),
  mouth: part('monkeylips', -29.5, 0, { frame: 1 }),
  face: part('monkeyface', -22, -28),
  nearForearm: part('monkeyhandpart2', 14.8, 32.5, { scale: near }),
  nearUpperArm: part('monkeyhandcopy', 7.4, 22, { scale: near }),
  nearPalm: part('monkeypalm', 14, 41, { scale: near, frame: 0 }),
  body: part('monkeybody', -21, 32),
  nearThigh: part('Monkeyleg', -5, 57, { scale: near }),
  nearShin: part('Monkeylegpart2', -1, 66, { scale: near }),
  nearFoot: part('Monkeyfeet', 2.5, 76, { scale: near }),
  farThigh: part('Monkeyleg', -37, 57, { scale: [-far, far] }),
  farShin: part('Monkeylegpart2', -41, 66, { scale: [-far, far] }),
  farFoot: part('Monkeyfeet', -44.5, 75.5, { scale: [-far, far] }),
  tail: part('teal', -8, 52),
  farForearm: part('monkeyhandpart2', -54.7, 31.5, { scale: [-far, far] }),
  farPalm: part('monkeypalm', -55, 39.5, { scale: [-far, far], frame: 0 }),
  farUpperArm: part('monkeyhand', -47.5, 21.5, { scale: [-far, far] }),
}
const elephant: Figure = {
  frontLeg: part('elephantleg1', -12.8, 81.7),
  trunk: part('elephantnose', 82.5, 19, { frame: 0 }),
  eyes: part('elephanteyes', 78.8, -70.6),
  nearEar: part('elephantear', -44.4, -71.8, { scale: [-0.623, 0.623] }),
  face: part('elephantface', 60.3, -64.8),
  body: part('elephantbody', -5.8, -6.8),
  tail: part('SDFSDFGDF', -138.2, -44.7),
  tuft: part('SDFGD', -168.6, -31.2, { turn: 10.7 }),
  nearHind: part('elephantleg5', -106.2, 44.1),
  farFront: part('elephantleg2', 44.6, 73.7),
  farHind: part('elephantleg2', -49.7, 59.2, { scale: 0.9 }),
  farEar: part('elephantear', 134.6, -71.8, { scale: 0.56 }),
}
const boy: Figure = {
  mouth: part('Boylips', 11.4, 8.6, { scale: 0.8, frame: 2 }),
  eyes: part('Boyeye', 8.8, -17.6, { scale: 0.95 }),
  face: part('Boyface', 3, -34.6, { scale: 0.8 }),
  lower: part('Bitmap11_1', -33, 50, { scale: 0.686 }),
  nearForearm: part('trobleboyhand2', -26.3, 58.6, { scale: [-1.016, 1.016], turn: -1.6 }),
  nearPalm: part('tribleboypalm', -26.2, 79.4, { scale: [-1.016, 1.016], turn: -4, frame: 0 }),
  nearUpperArm: part('tribleborhand', -19.3, 47.6, { scale: [-1.016, 1.016], turn: -10.7 }),
  body: part('Boybody', 4, 66),
  farForearm: part('trobleboyhand2', 33.6, 57.5, { scale: 0.964, turn: 1.6 }),
  farPalm: part('tribleboypalm', 33.5, 77.3, { scale: 0.964, turn: 4, frame: 0 }),
  farUpperArm: part('tribleborhand', 26.9, 47, { scale: 0.964, turn: 10.7 }),
}
const boyEyes: Definition = {
  frames: 45,
  layers: [
    part('Bitmap67', -25, -13.2, { scale: [0.525, 0.676], turn: -10 }),
    part('Bitmap67', 27.2, -11.4, { scale: [-0.525, 0.676], turn: 12 }),
    ...[
      ['Symbol49', 0, 3],
      ['Symbol50', 4, 6],
      ['Symbol51', 7, 9],
      ['Symbol49', 10, 44],
    ].map(([show, from, to]): Layer => ({ show: show as string, on: [from as number, to as number] })),
    part('Boyiball', -13.2, 8.2, {
      scale: [1.121, 1.05],
      on: [
        [0, 6],
        [10, 44],
      ],
    }),
    part('Boyiball', 20.6, 8.8, {
      on: [
        [0, 6],
        [10, 44],
      ],
    }),
    { show: 'Symbol48' },
  ],
}

const face = ['eyes', 'mouth', 'face']
/** They haven't come yet. */
const nobody = Object.fromEntries(
  ['Mc_monkey', 'Mc_monkeytree', 'Mc_monkeyfloor', 'Mc_Elephant'].map((name) => [name, { layers: [] }]),
)

export const standIns: Record<string, Definition> = {
  ...nobody,
  MonkeyNormal: breathing(monkey, face, [-21, 8]),
  Elephantnormal: breathing(
    elephant,
    [...face.filter((name) => name !== 'mouth'), 'trunk', 'nearEar', 'farEar'],
    [20, -40],
    1,
    30,
  ),
  ...Object.fromEntries(
    ['ElephantBoynormal', 'ElephantBoypomsy1', 'Elephantwalkboypomsy', 'Elephantwalkboypomsydog'].map((name) => [
      name,
      { layers: [{ show: 'Elephantnormal' }] },
    ]),
  ),
  Boystnd_Happy: breathing(boy, face, [4, 24], -6.1, 11),
  Boyeye: boyEyes,
}
