// The village: a day with the boy's family. Everybody is carried from one place to the next.
import type { Plan, Step, Task } from '../plan.ts'
import { ask, away, baby, babyIs, hide, hush, loop, others, play, pointAt, run, show, start, wants } from '../steps.ts'
import { arrives, boy, father, pomsy, pose } from './carrying-people.ts'
import { courses, meal } from './meal.ts'
import { villageSpots } from './wishes.ts'

const gone = (who: string): Step => ask(who, 'blank')

const arrival: Task[] = [
  {
    wish: start('h_startelephant'),
    tap: ['elephanthit', 'walkanim.riders'],
    so: [play('ElephantSound'), loop('elephantWalkSND', 'ElephantWalk'), run('walkanim', 'continuewalk')],
  },
  // There is no wish for her: only the hand points.
  {
    hand: ['cook', 'where she cooks'],
    tap: 'foodmom',
    carry: 'Dmom',
    behind: true,
    passes: 'cherries',
    taken: [ask('foodmom', 'blank')],
    to: ['cookhit', 'kitchen'],
    so: [show('cookmom'), ask('boy', 'godtalk'), ask('pomsy', 'normal')],
  },
  {
    wish: others('h_boy'),
    hand: ['boy', 'shrine'],
    tap: 'boy',
    carry: 'Dmogli',
    taken: [hide('phint'), ask('boy', 'blank')],
    to: ['placeatgod', 'god'],
    so: [ask('godboy', 'thanks'), ask('pomsy', 'lookboy'), loop('danceSND', 'DanceSound')],
  },
  {
    wish: baby('h_stick'),
    hand: 'stick',
    tap: 'stick',
    carry: 'Dstick',
    from: 'stick',
    to: 'pomsy.pomsyhit',
    so: [ask('pomsy', 'hitreptile')],
  },
]
const cherries: Task[] = [
  {
    wish: baby('h_pomsy'),
    hand: ['pomsy', 'beside the shrine'],
    tap: 'pomsy',
    carry: 'Dbaby',
    taken: [hide('hint'), ask('pomsy', 'blank')],
    to: ['placeatgodpomsy', 'god', 'godboy'],
    so: [...arrives('godpomsy', 'thanks'), pointAt('father at home')],
  },
  {
    hand: ['father at home', 'beside the cook'],
    tap: 'homedad',
    carry: 'Ddad',
    taken: [hide('homedad'), away('homedad')],
    to: ['placedadhit', 'cookmom', 'kitchen'],
    so: [ask('dressdad', 'lookkids')],
  },
  {
    wish: baby('h_cherry'),
    hand: ['pomsy at the shrine', 'cherries'],
    ...pomsy('godpomsy', pose(2)),
    to: ['placeatcherry', 'cherries'],
    so: arrives('cherrypomsy', 'takecherry'),
  },
]
const bath: Task[] = [
  {
    wish: baby('h_bathroom'),
    hand: ['pomsy at the cherries', 'bath'],
    ...pomsy('cherrypomsy'),
    to: 'bathroom',
    so: [...arrives('bathpomsy', 'normal'), wants(baby('h_bathelephant'))],
  },
  {
    wish: baby('h_bathelephant'),
    when: ['jumbo', 0],
    hand: 'bathing elephant',
    tap: 'jumbo',
    // Nobody carries her here, so nothing else ends her sounds of impatience.
    so: [
      hush('watchSND', 'tensedSND', 'sobbingSND'),
      ask('bathpomsy', 'blank'),
      ask('jumbo', 1),
      hide('bathroom'),
      hide('bathroom1'),
      wants(others('h_drum')),
    ],
  },
  {
    wish: baby('h_stopbath'),
    when: ['jumbo', 1],
    hand: 'bathing elephant',
    tap: 'jumbo',
    so: [ask('cloth', 1), ask('bathpomsy', 'comeout'), ask('jumbo', 0), show('bathroom'), show('bathroom1')],
  },
]
const drums: Task[] = [
  {
    wish: others('h_drum'),
    hand: ['boy at the shrine', 'drum'],
    ...boy('godboy'),
    to: ['placeatdrum', 'drum1'],
    so: [hide('drum1'), ask('drumboy', 'playdrum'), loop('drumSND', 'DrumSound'), wants(others('h_drum1'))],
  },
  {
    wish: others('h_drum1'),
    hand: ['father', 'big drum'],
    ...father('dressdad'),
    to: ['placeatdrumdad', 'drum2'],
    so: [hide('drum2'), hide('drum1'), ask('drumdad', 'playdrum')],
  },
  {
    wish: baby('h_drum'),
    hand: ['pomsy dressed', 'where she dances'],
    ...pomsy('dresspomsy', pose(3)),
    to: ['placedrumpomsy', 'drumboy', 'drumdad'],
    so: arrives('drumpomsy', 'dance'),
  },
]
const farewell: Task[] = [
  {
    when: ['hintArrow', 'end'],
    hand: 'arrow',
    tap: 'hintArrow',
    so: [ask('hintArrow', 0), hide('hintArrow'), ask('elephant', 'come')],
  },
  {
    wish: others('h_elephant'),
    hand: ['boy at the table', 'elephant'],
    ...boy('eatboy'),
    behind: true,
    to: 'elephant',
    so: [ask('elephant', 'boy'), wants(others('h_pomsy1'))],
  },
  {
    wish: others('h_pomsy1'),
    hand: ['aside', 'elephant'],
    tap: 'eatpomsy',
    carry: 'Dbaby',
    behind: true,
    taken: [pose(4), ask('eatpomsy', 'blank'), away('eatpomsy')],
    to: 'elephant',
    so: [ask('elephant', 'pomsy'), babyIs('elephant.inbaby.ebaby'), wants(others('h_dog'))],
  },
  {
    wish: others('h_dog'),
    hand: ['lonely dog', 'elephant'],
    tap: 'dog',
    carry: 'Ddogy',
    taken: [ask('dog', 'blank')],
    to: 'elephant',
    so: [
      ask('elephant', 'dog'),
      run('elephant.withdog.inbaby', 0),
      ask('eatdad', 'bye'),
      ask('foodmom', 'bye'),
      play('ByeSound'),
    ],
  },
  {
    wish: others('h_elephant1'),
    hand: 'elephant',
    tap: 'elephant',
    so: [ask('elephant', 'gohome'), play('ElephantSound'), play('ElephantWalk')],
  },
]

/** Whoever and whatever comes later is hidden at first. */
const greeting: Step[] = [
  ...['dogbowl', 'cookmom', 'foodplate', 'foodplate1', 'pomsyplate', 'dadplate', 'boyplate'].map(hide),
  ...['godboy', 'godpomsy', 'drumboy', 'drumpomsy', 'drumdad', 'eatpomsy', 'eatboy', 'eatdad', 'dressdad'].map(gone),
  ...['elephant', 'dog', 'bathpomsy', 'dresspomsy', 'reptile', 'cherrypomsy'].map(gone),
]

export const village: Plan = {
  scene: 'Step3',
  music: ['ingame3MSC', 'IngameSound3'],
  spots: villageSpots,
  begin: [ask('walkanim', 'walkstop'), wants(start('h_startelephant'))],
  ready: [...greeting, babyIs('pomsy')],
  cues: [
    {
      flag: 'gameplayStart',
      ticks: 4,
      meanwhile: greeting,
      so: [play('BoyHi'), ask('boy', 'hii'), ask('pomsy', 'hii')],
    },
  ],
  rounds: courses,
  noGround: [
    [350, 325, 755, 445],
    [70, 395, 195, 455],
    [205, 388, 305, 464],
  ],
  ground: 314,
  tasks: [...arrival, ...cherries, ...bath, ...drums, ...meal, ...farewell],
}
