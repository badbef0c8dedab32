// The state clips of the boy's father: far away at home, in the yard, at his drum and at the table.
import type { Clips } from '../../../animation/clips.ts'
import { hitArea, stateClip } from '../../../animation/states.ts'

export const stateClips: Clips = {
  Mc_Boy_Dadhome: stateClip({
    whole: true,
    above: [hitArea('dadhit', { x: -1.3, y: -12, scale: [1.408, 1.711] })],
    states: { Normal: 'Boy_Dadcoconut' },
  }),

  Mc_Boy_Dadstnd: stateClip({
    whole: true,
    above: [hitArea('dresshit', { x: 1.7, y: 43.2, scale: [1.127, 2.11] })],
    states: {
      normaldress: {},
      come: {},
      dont: 'Boy_DadstndDontcherrie',
      waittalk: {},
      normal: 'Boy_Dadstndnormal',
      lookkids: 'Boy_Dadstndnormallookkids',
      blank: {},
    },
  }),

  Mc_Boy_Dadstnddrum: stateClip({
    whole: true,
    above: [hitArea('dadhit', { x: -1.5, y: 36.4, scale: [1.096, 2.106] })],
    states: { normal: 'Boy_Dadstndnormal', playdrum: 'Boy_Dadstnddrumplay', blank: {} },
  }),

  Mc_Boy_Dad: stateClip({
    whole: true,
    above: [hitArea('dadhit', { x: 1.5, y: -79.2, scale: [1.13, 1.059] })],
    states: {
      normal: 'Boy_Dadnormal',
      laugh: 'Boy_Dadlaugh',
      eat: 'Boy_Dadeat',
      elephant: 'Boy_Dadelephant',
      bye: 'Boy_Dadbye',
      drink: 'Boy_Dadwtrdrink',
      blank: {},
      byebye: 'Boy_Dadbyebye',
    },
  }),
}
