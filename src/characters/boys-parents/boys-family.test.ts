import { describe, expect, test } from 'vitest'
import { ClipHarness, type Setting } from '../../../testing/clip-harness.ts'
import { testCounting } from '../../../testing/counted-loops.ts'

const as = (role: string, more: Setting = {}): Setting => ({ role, ...more })
/** The two others have drunk up. */
const last: Setting = { memory: { pomsyCoco: true, dadCoco: true, boyCoco: true } }

testCounting(
  ['Boystnd_Mom', 'boytalkCount', 3, ['foodmom talk', 'boy normal'], as('boy')],
  ['Boystnd_normallipsing2', 'boytalkCount', 2, ['wish of others h_boy', 'boy normal'], as('boy')],
  ['Boystnd_thankugod', 'moveCount', 3, ['godboy dance'], as('godboy')],
  [
    'Boystnd_thankugod',
    'moveCount',
    3,
    ['LaughSound', 'pomsy boylaugh', 'godboy dance'],
    as('godboy', { others: { pomsy: 'lookboy' } }),
  ],
  ['Boystnd_Dance', 'danceCount', 3, ['godboy thanks'], as('godboy')],
  ['Boymom_hii', 'helloCount', 2, ['boy talk', 'foodmom lookpomsy'], as('foodmom')],
)

test.each<[clip: string, log: string[], setting: Setting]>([
  ['Boy_normallipsing1', ['74 pomsy intro', '74 mogli lookpomsy'], as('mogli')],
  ['Boy_normallipsing2', ['238 pomsy normal', '238 mogli callpomsy'], as('mogli')],
  ['Boysitting_normallipsing1', ['84 hintArrow 1', '84 eatboy normal'], as('eatboy')],
  ['Boysitting_wtrdrink', ['18 DrinkSound', '89 coco3 0', '95 eatboy normal'], as('eatboy')],
  ['Boy_Dadwtrdrink', ['14 DrinkSound', '96 coco2 0', '104 eatdad normal'], as('eatdad')],
  [
    'Boysitting_wtrdrink',
    ['18 DrinkSound', '89 coco3 0', '95 dog normal', '95 dogbowl 1', '95 eatpomsy tastetalk', '95 eatboy normal'],
    as('eatboy', last),
  ],
  [
    'Boy_Dadwtrdrink',
    ['14 DrinkSound', '96 coco2 0', '104 dog normal', '104 dogbowl 1', '104 eatpomsy tastetalk', '104 eatdad normal'],
    as('eatdad', last),
  ],
  ['Boymom_lipsing1', ['93 pomsy sayhungry', '93 foodmom normal'], as('foodmom')],
  ['Boymomcomefood', ['9 foodmom foodready'], as('foodmom')],
  [
    'Boymom_comepomsy',
    [
      ...['7 drumpomsy normal', '7 drumboy normal', '7 drumdad normal'],
      ...['77 wish of others h_plate', '77 foodmom normalfood'],
    ],
    as('foodmom'),
  ],
  ['Boymom_thanku', ['59 wish of others h_rattle', '59 foodmom normalnofood'], as('foodmom')],
  [
    'Boy_DadstndDontcherrie',
    ['9 DadNo', '9 cherrypomsy lookup', '97 cherrypomsy dressyes', '97 dressdad normal'],
    as('dressdad', { baby: 'cherrypomsy' }),
  ],
  ['Boy_Dadelephant', ['103 elephant come', '103 eatdad normal'], as('eatdad')],
])('%s plays once: %j', (clip, log, setting) => {
  const whole = new ClipHarness(clip, setting).toEnd()
  expect([whole.turns, whole.log, whole.loops]).toEqual([1, log, []])
})

test('all three may drink at once: each is heard until his own cup is empty, and the dog is sent back once', () => {
  const company = { eatpomsy: 'Mc_Babystnd34sitting', eatdad: 'Mc_Boy_Dad', eatboy: 'Mc_Boysitting' }
  const table = new ClipHarness('sh', { role: 'nobody', baby: 'eatpomsy', company })
  const after = (ticks: number) => table.ticks(ticks).loops.length
  for (const who of Object.keys(company)) {
    table.story.ask(who, 'drink')
    table.ticks(20)
  }
  expect([after(10), after(25), after(20), after(15)]).toEqual([3, 2, 1, 0])
  expect(table.ticks(10).log.filter((line) => line.endsWith('dog normal'))).toHaveLength(1)
})

describe('at the drums', () => {
  test.each([
    ['the water runs', ['14 wish h_stopbath']],
    ['there is no shower', []],
  ])('Pomsy has had enough after two turns, if %s', (shower, wishes) => {
    const drums = new ClipHarness('Boy_Dadstnddrumplay', as('drumdad'))
    if (wishes.length) drums.story.ask('jumbo', shower)
    drums.log.length = 0
    expect(drums.ticks(80).log).toEqual(wishes)
    expect(drums.story.drumCount).toBeGreaterThan(4)
  })

  test('they fall silent when the food comes, and both drums stand in the yard again', () => {
    const call = new ClipHarness('Boymom_comepomsy', as('foodmom'))
    const drums = ['drum1', 'drum2'].map((name) => call.story.find(name)!)
    for (const drum of drums) drum.visible = false
    call.story.loop('drumSND', 'DrumSound')
    expect([call.ticks(6).loops, drums.map(({ visible }) => visible)]).toEqual([['DrumSound'], [false, false]])
    expect([call.ticks(2).loops, drums.map(({ visible }) => visible), call.story.responseTime]).toEqual([[], [true, true], 0])
  })
})
