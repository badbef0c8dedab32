// The first level: the plane flies away, and the camp appears in the evening.
import type { Clips } from '../../animation/clips.ts'
import { held } from '../../layout/hand-targets.ts'
import { pomsyAtTent } from '../../layout/level-places.ts'
import { areas, bigHand, bubble, copies, hand, heldShade, hole, links, uncovered } from '../scene.ts'
import { things } from './things.ts'

export const campScene: Clips = {
  Step1: {
    labels: { end: 16 },
    scripts: {
      0: (clip, story) => {
        clip.stop()
        story.once('planeSND', 'PlaneSound')
      },
      16: (clip, story) => {
        clip.stop()
        story.setVisible()
      },
    },
    layers: [
      bigHand(887.8, -48.7),
      hand('Step1hand', held.camp),
      ...copies({
        Dmummy: { show: 'pomssmom_p', x: -423.3, y: 163.7 },
        Ddog: { show: 'dog_p', x: -149.1, y: 202.2, scale: [-0.645, 0.645] },
        Dbaby: { show: 'Babystnd34_pp', x: -249.6, y: 311.2, scale: pomsyAtTent.scale },
        Dstone: { show: 'stone_ppcopy', x: 894.7, y: 158.4 },
        Djacket: { show: 'jacket_p', x: 924.3, y: 325.3 },
        Dbowl: { show: 'suopbowl_p', x: 980.5, y: 162.9 },
        Dcomb: { show: 'comb_p', x: 958.7, y: 60.7 },
        Dbook: { show: 'book_p', x: 911.8, y: 262 },
        Dmobile: { show: 'mo_p', x: 893.2, y: 201.7 },
        Dbottle: { show: 'wtrbag_p', x: 885.2, y: 112.8 },
        Dball: { show: 'ball_pp', x: 879.3, y: 49.8 },
        Djuice3: { show: 'juice_pp', x: 831.4, y: 257.2, scale: 1.021 },
        Djuice2: { show: 'juice_p', x: 1025, y: 223.4 },
        Djuice1: { show: 'juiceo_p', x: 1103.6, y: 213.9 },
        Dspoon: { show: 'spoon_p', x: 981.9, y: 93.3 },
        Dsoup: { show: 'soup_p', x: 827.7, y: 58.3 },
      }),
      ...links,
      // Each area covers the whole thing, because a child may touch it anywhere.
      ...areas({
        hitbowl1: [214.1, 389.6, 57.1, 39.1, -1.3],
        hitbowl2: [240.5, 412.2, 54.1, 35.4, -1.3],
        hitbowl3: [267.4, 390.2, 54.1, 35.4, -1.3],
        dhit: [502.1, 258, 101.3, 198, -1.3],
        mhit: [147, 283, 118, 214, -1.3],
        pomsyhit: [305, 293, 118, 162, -1.3],
        hitjacket: [225, 162, 68, 84, -1.3],
        hitdog1: [642, 286, 96, 100, -1.3],
        hitstone: [598, 391, 76, 50, -1.4],
        hitball: [630.9, 362.1, 34.4, 34.4, -1.4],
        hitmobile: [386.4, 391.2, 34.4, 37.4, -1.4],
        hitjuice2: [590.5, 352, 36, 56, -1.4],
        hitjuice1: [366.3, 357.6, 30.3, 55.4, -1.4],
        hitbottle: [231.5, 330, 43, 64, -1.4],
        hitspoon: [92.5, 404, 94, 40, -6.6],
        hitjuice3: [277.9, 435.1, 38.8, 56.8, -6.6],
        hitsoup: [334.8, 440.1, 42.7, 56.8, -6.6],
        hitbook: [376.6, 437.6, 51, 67.9, 31.6],
        placehit: [356.4, 250.6, 113, 174.7],
      }),
      bubble('hintbubbleparents', 'phint'),
      bubble('hintbubble1', 'hint'),
      heldShade,
      ...uncovered(things, 1, hole(1, [403.8, 264.6], [402.9, 251.3])),
      { show: 'airoplanepan', x: 595.1, y: 383.6, on: [0, 15] },
    ],
  },
}
