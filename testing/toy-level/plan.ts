// The plan of the toy level.
import type { Plan } from '../../src/levels/plan.ts'
import { ask, baby, babyIs, hide, hush, loop, next, others, patient, play, wants } from '../../src/levels/steps.ts'

export const toy: Plan = {
  scene: 'ToyStep',
  music: ['ingame1MSC', 'IngameSound1'],
  ready: [ask('pomsy1', 'blank'), babyIs('pomsy'), ask('pomsy', 'normal'), next('busy')],
  rounds: [
    {
      gate: 'busy',
      wishes: [baby('h_ball'), others('h_book'), others('h_soup')],
      so: [wants(baby('h_pomsy'))],
    },
  ],
  tasks: [
    {
      wish: baby('h_ball'),
      hand: 'ball',
      tap: 'hitball',
      carry: 'Dball',
      from: 'ball',
      to: 'currentBaby.pomsyhit',
      so: [ask('pomsy', 'laugh'), loop('laughSND', 'LaughSound')],
    },
    {
      wish: others('h_book'),
      hand: 'book',
      tap: 'hitbook',
      carry: 'Dbook',
      from: 'book',
      to: 'mom.mhit',
      so: [ask('mom', 'watch')],
    },
    {
      wish: others('h_soup'),
      hand: 'soup',
      tap: 'hitsoup',
      carry: 'Dsoup',
      from: 'soup',
      to: 'mom.mhit',
      so: [ask('mom', 'normal')],
    },
    {
      wish: baby('h_pomsy'),
      hand: ['pomsy', 'her seat'],
      tap: 'pomsy',
      carry: 'Dbaby',
      taken: [hide('hint'), ask('pomsy', 'blank'), hush('laughSND')],
      to: 'placehit',
      so: [babyIs('pomsy1'), ask('pomsy1', 'normal'), patient, wants(others('h_mom'))],
    },
    { wish: others('h_mom'), hand: 'mother', tap: 'mom', so: [ask('mom', 'laugh'), play('MomLaugh')] },
  ],
}
