// The boy's parts by name: each holds its pictures around its joint.
import { type Box, opening } from './eye-opening.ts'
import { at, type Parts, type PartThing, playing, posed, still } from './parts.ts'

const body = {
  Boyface: still(at('_161', -57, -78, 0.5)),
  Boybody: still(at('_173', -26, -57, 0.5)),
  Boydress: still(at('_174', -30, -9, 0.5)),
  // Arms, as they hang at the right; the left ones are mirrored.
  tribleborhand: still(at('_175', -17, -17, 0.5)),
  tribleborhandcopy: still(at('_263', -17, -17, 0.5)),
  tribleborhandcopy3: still(at('_187', -18, -18, 0.5)),
  tribleborhandcopy2: still(at('_187', -18, -17, [0.532, 0.512])),
  trobleboyhand2: still(at('_176', -8, -8, 0.5)),
  trobleboyhand2copy: still(at('_186', -8, -8, 0.5)),
  // Legs: thigh, shin and foot of the far one, then of the near one.
  Boyl1: still(at('_180', -10, -10, 0.5)),
  Boyl2: still(at('_182', -9, -9, 0.5)),
  Boys: still(at('_183', -10, -5, 0.5)),
  Boyl3: still(at('_181', -10, -10, 0.5)),
  Boyl4: still(at('_184', -9, -9, 0.5)),
  Boys1: still(at('_185', -10, -5, 0.5)),
} satisfies Parts

// The taller mouths rise above the closed one; while he talks, all have the same corner.
const talk = {
  rest: at('_168', -16, -5, 0.5),
  little: at('_169', -16, -5, 0.515),
  wide: at('_171', -16, -5, 0.485),
}
const mouthsAndPalms = {
  Boylips: posed(4, [at('_168', -16, -5, 0.5), at('_169', -16, -6, 0.5), at('_171', -17, -6, 0.5), at('_172', -17, -6, 0.5)]),
  Boylipscopy: playing(49, {
    0: talk.rest,
    6: talk.little,
    10: talk.wide,
    14: talk.little,
    22: talk.wide,
    26: talk.little,
    32: talk.wide,
    36: talk.little,
    40: talk.wide,
    46: talk.little,
  }),
  /** Relaxed; open or holding; flat on the drum. */
  tribleboypalm: posed(3, [at('_177', -10, -3, 0.495), at('_178', -10.5, -3, 0.495), at('_179', -10.6, -3, 0.495)]),
} satisfies Parts

const whites = still(at('_163', -31.2, -11, 0.5), at('_164', 6.7, -8, 0.5))
const openLids = still(at('_165', -27.7, -2.8, 0.5), at('_165', 28.3, -1.9, [-0.426, 0.5]))
const halfLids = still(at('_167', -27.7, -2.5, 0.5), at('_167', 28.3, -1.6, [-0.422, 0.5]))
const shutLids = still(at('_166', -27.7, -2, 0.5), { ...at('_166', 28.9, -1.1, [-0.437, 0.5]), skew: [3.4, 0] })
const eyeParts = {
  Boyiball: still(at('_162', -6, -6.5, 0.5)),
  Symbol48: whites,
  Symbol49: openLids,
  Symbol50: halfLids,
  Symbol51: shutLids,
} satisfies Parts

export const parts = { ...body, ...mouthsAndPalms, ...eyeParts } satisfies Parts
export type PartName = keyof typeof parts
/** The place for which a picture is painted: that of the first part that shows it. */
export const home = (id: string): PartThing | undefined =>
  Object.values(parts as Parts)
    .flatMap(({ shows = [] }) => shows)
    .find((thing) => thing.id === id)

/** The opening of his eyes, in the units of the eye clips: the near eye is at the left. */
export const near: Box = [-26.65, -1.2, -5.75, 15]
export const far: Box = [9.3, 0.4, 27.5, 15.4]
/**
 * What his five eye clips share, the topmost first: the brows, one pair of lids, two eyeballs that are seen through the
 * openings, the whites.
 */
export const eyes = {
  brows: [
    at('Bitmap67', -25, -13.2, [0.525, 0.676], { turn: -10 }),
    at('Bitmap67', 27.2, -11.4, [-0.525, 0.676], { turn: 12 }),
  ] as PartThing[],
  openings: [opening(near), opening(far, true)],
  eyeballScales: [
    [1.121, 1.05],
    [1, 1],
  ] as [number, number][],
  /** The places of the eyeballs. */
  gazes: {
    Boyeye: [
      [-13.2, 8.2],
      [20.6, 8.8],
    ],
    Boyeyetop: [
      [-12.2, 5.7],
      [21.2, 6.2],
    ],
    Boyeyesidetop: [
      [-12.8, 3.5],
      [20.6, 4.1],
    ],
    Boyeyeside: [
      [-10.9, 9.7],
      [22.5, 10.4],
    ],
    Boyeyebottem: [
      [-15.4, 11.5],
      [18, 12.2],
    ],
  } as Record<'Boyeye' | 'Boyeyetop' | 'Boyeyesidetop' | 'Boyeyeside' | 'Boyeyebottem', [number, number][]>,
}
export type EyeClip = keyof typeof eyes.gazes
