import { describe, expect, test } from 'vitest'
import { ClipHarness, type Setting } from '../../../testing/clip-harness.ts'
import { testCounting } from '../../../testing/counted-loops.ts'

const as = (role: string, more: Setting = {}): Setting => ({ role, ...more })
/** The other two have emptied theirs. */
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
  ['Boy_normallipsing1', ['pomsy intro', 'mogli lookpomsy'], as('mogli')],
  ['Boy_normallipsing2', ['pomsy normal', 'mogli callpomsy'], as('mogli')],
  ['Boysitting_normallipsing1', ['hintArrow 1', 'eatboy normal'], as('eatboy')],
  ['Boysitting_wtrdrink', ['DrinkSound', 'coco3 0', 'eatboy normal'], as('eatboy')],
  ['Boy_Dadwtrdrink', ['DrinkSound', 'coco2 0', 'eatdad normal'], as('eatdad')],
  [
    'Boysitting_wtrdrink',
    ['DrinkSound', 'coco3 0', 'dog normal', 'dogbowl 1', 'eatpomsy tastetalk', 'eatboy normal'],
    as('eatboy', last),
  ],
  [
    'Boy_Dadwtrdrink',
    ['DrinkSound', 'coco2 0', 'dog normal', 'dogbowl 1', 'eatpomsy tastetalk', 'eatdad normal'],
    as('eatdad', last),
  ],
  ['Boymom_lipsing1', ['pomsy sayhungry', 'foodmom normal'], as('foodmom')],
  ['Boymomcomefood', ['foodmom foodready'], as('foodmom')],
  [
    'Boymom_comepomsy',
    ['drumpomsy normal', 'drumboy normal', 'drumdad normal', 'wish of others h_plate', 'foodmom normalfood'],
    as('foodmom'),
  ],
  ['Boymom_thanku', ['wish of others h_rattle', 'foodmom normalnofood'], as('foodmom')],
  [
    'Boy_DadstndDontcherrie',
    ['DadNo', 'cherrypomsy lookup', 'cherrypomsy dressyes', 'dressdad normal'],
    as('dressdad', { baby: 'cherrypomsy' }),
  ],
  ['Boy_Dadelephant', ['elephant come', 'eatdad normal'], as('eatdad')],
])('%s plays once: %j', (clip, log, setting) => {
  const whole = new ClipHarness(clip, setting).toEnd()
  expect([whole.turns, whole.log, whole.loops]).toEqual([1, log, []])
})

test('all three may drink at once: each is heard until his own coconut is empty, and the dog gets up once', () => {
  const company = { eatpomsy: 'Mc_Babystnd34sitting', eatdad: 'Mc_Boy_Dad', eatboy: 'Mc_Boysitting' }
  const table = new ClipHarness('sh', { role: 'nobody', baby: 'eatpomsy', company })
  for (const who of Object.keys(company)) {
    table.story.ask(who, 'drink')
    table.ticks(20)
  }
  const drinking = [table.loops.length]
  table.until(() => {
    if (table.loops.length !== drinking[drinking.length - 1]) drinking.push(table.loops.length)
    return !table.loops.length
  })
  expect(drinking).toEqual([3, 2, 1, 0])
  expect(table.ticks(50).log.filter((line) => line.endsWith('dog normal'))).toHaveLength(1)
})

describe('at the drums', () => {
  test.each([
    ['the water runs', ['wish h_stopbath']],
    ['there is no shower', []],
  ])('Pomsy has had enough after two turns, if %s', (shower, wishes) => {
    const drums = new ClipHarness('Boy_Dadstnddrumplay', as('drumdad'))
    if (wishes.length) drums.story.ask('jumbo', shower)
    const before = drums.log.length
    expect(drums.ticks(80).log.slice(before)).toEqual(wishes)
    expect(drums.story.drumCount).toBeGreaterThan(4)
  })

  test('they stop when the food is ready, and both drums are in the yard again', () => {
    const call = new ClipHarness('Boymom_comepomsy', as('foodmom'))
    const drums = ['drum1', 'drum2'].map((name) => call.story.find(name)!)
    for (const drum of drums) drum.visible = false
    call.story.loop('drumSND', 'DrumSound')
    expect([call.ticks().loops, drums.map(({ visible }) => visible)]).toEqual([['DrumSound'], [false, false]])
    call.until(() => !call.loops.length)
    expect([drums.map(({ visible }) => visible), call.story.responseTime]).toEqual([[true, true], 0])
  })
})
