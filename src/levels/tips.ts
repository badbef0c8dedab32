// Where the hand points on each of its frames. The numbers are known to tasks and clips: they must not shift.
import type { Clips } from '../library/clips.ts'
import { type Held, pointing, type Tip } from './hand.ts'

/** How the levels hold their hands, out of sight until something is asked. */
export const held = {
  camp: { x: 836.5, y: -60.1, scale: 1.5 },
  jungle: { x: 877.4, y: -92, scale: 1.5 },
  village: { x: 1011.4, y: -42, scale: 1.5 },
} satisfies Record<string, Held>

const camp: Tip[] = [
  [826.6, -60, -9, 171.2], // 0 aside
  [826.6, -60, -9, 171.2], // 1 aside
  [398.6, 439.9, 21.8, 21.5], // 2 comb
  [403.3, 418.9, 2.8, 2.6], // 3 book
  [346, 421, 4, 3.7], // 4 soup
  [119.8, 393.2, -12, -12.3], // 5 spoon
  [330, 315, 25.6, 25.3], // 6 the seated baby
  [244, 156, 29.1, 28.8], // 7 jacket
  [333.8, 315, 35.3, 35.1], // 8 the seated baby
  [610, 375.3, -11.8, -12], // 9 stone
  [608, 260, -12.7, 167.6], // 10 the dog
  [720.5, 348.6, -8.7, -8.9], // 11 the dog with the bone
  [598, 333, -9.4, -9.7], // 12 juice2
  [373, 340, 6.9, 6.6], // 13 juice1
  [289.7, 408.3, -17.1, -17.4], // 14 juice3
  [111, 300, -41.9, 138.4], // 15 the mother
  [153.4, 220.2, 13.1, 12.9], // 16 the tent door
  [343.1, 271.8, -14.6, 165.7], // 17 where the baby is put down
  [330, 262, -45.6, 134.7], // 18 the standing baby
  [395, 381, -14.2, -14.4], // 19 phone
  [639, 353, -8.9, -9.2], // 20 ball
  [109.4, 183.1, -36.8, 143.5], // 21 the standing mother
]
const jungle: Tip[] = [
  [867.5, -91.9, -9, 171.2], // 0 aside
  [867.5, -91.9, -9, 171.2], // 1 aside
  [378.8, 317.7, 14.6, 194.9], // 2 sticks
  [475.4, 345.3, -1.7, 178.6], // 3 fire place
  [483.6, 389.1, 6.9, 187.2], // 4 stone
  [570.1, 255.6, 47.1, 46.8], // 5 the baby
  [562.1, 202.6, -46.9, 133.4], // 6 the baby in the tree
  [577.3, 258.3, 45.1, 44.9], // 7 the baby
  [481.9, 264.7, 58.2, 57.9], // 8 the monkey's banana
  [462.7, 382.7, -5.2, -5.4], // 9 rock
  [613.5, 126.3, -40.2, 140.1], // 10 the monkey in the tree
  [460.3, 218.6, -30.5, -30.8], // 11 the monkey's honey
  [260.5, 184, -10, -10.3], // 12 the boy on the elephant
  [306.4, 302.9, -15.9, -16.2], // 13 honey bowl
  [369.2, 249.2, 40.7, 40.5], // 14 the boy on the elephant
]
const village: Tip[] = [
  [856.8, 46.7, 0, 0], // 0 aside
  [856.8, 46.7, 0, 0], // 1 aside
  [487.4, 190.7, 46.2, 46.2], // 2 the mother
  [422.4, 117.4, 0, 0], // 3 where she cooks
  [190, 262, -41.7, 138.3], // 4 the boy
  [120.1, 278.8, 0, 180], // 5 the god
  [351, 368.4, -28.7, -28.7], // 6 stick
  [362, 279, 37.7, 37.7], // 7 the baby
  [299.1, 271.7, 0, 0], // 8 beside the god
  [321.4, 270.8, 41.7, 41.7], // 9 the baby at the god
  [357.9, 265.1, 0, 0], // 10 cherries
  [610.2, 151.3, 0, 0], // 11 nothing
  [364.5, 260.1, 40.5, 40.5], // 12 the baby at the cherries
  [720.9, 170, 0, 0], // 13 the bath
  [189.6, 261.1, 40.7, 40.7], // 14 the boy at the god
  [280.9, 380.4, -22, -22], // 15 his drum
  [415, 160, -48.5, 131.5], // 16 the father
  [142.4, 345.2, -11.2, -11.2], // 17 his drum
  [600, 238, 39, 39], // 18 the baby in her new dress
  [368.1, 381.9, -21, -21], // 19 where she dances
  [314, 374.7, -42, 138], // 20 the dancing baby
  [448.2, 334.4, 0, 0], // 21 her seat
  [205, 365, -38.5, 141.5], // 22 the drumming boy
  [696.4, 362, 0, 0], // 23 his seat
  [78, 275, -40.5, 139.5], // 24 the drumming father
  [572.1, 317.9, 0, 0], // 25 his seat
  [470, 200, 41, 41], // 26 the mother, and beside her
  [575.1, 375.4, 0, 0], // 27 tray
  [610.3, 387.4, 0, 0], // 28 the dog's dish
  [273.6, 332.3, 0, 0], // 29 the dog
  [576.9, 374.9, 0, 0], // 30 tray
  [482.8, 355.9, 0, 0], // 31 her plate
  [658.9, 357.4, 4.8, 4.8], // 32 the boy's plate
  [572.7, 329.2, 0, 0], // 33 the father's plate
  [615.4, 369.5, 0, 0], // 34 bread
  [420.7, 430.9, 0, 0], // 35 rattle
  [472.8, 330.2, 40.5, 40.5], // 36 the baby at the table
  [633.1, 321.8, 0, 0], // 37 coco3
  [525.6, 316.9, 0, 0], // 38 coco2
  [491.2, 373.1, 0, 0], // 39 coco1
  [266.1, 335.6, 0, 0], // 40 the dog
  [435, 262, 45.2, 45.2], // 41 the elephant that waits
  [558, 128, 41.5, 41.5], // 42 the father at home
  [580.4, 100.8, -40.5, 139.5], // 43 the bathing elephant
  [150.9, 137.9, 40.7, 40.7], // 44 the arrow
  [273.1, 165.8, 0, 0], // 45 the elephant
  [730, 328.5, 44, 44], // 46 the boy at the table
]

export const hands: Clips = {
  Step1hand: pointing(held.camp, camp),
  Step2hand: pointing(held.jungle, jungle),
  Step3hand: pointing(held.village, village, [0.648, 0.648]),
}
