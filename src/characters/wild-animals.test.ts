import { describe, expect, test } from 'vitest'
import { ClipHarness, type Setting } from '../../testing/clip-harness.ts'
import { Clip } from '../engine/clip.ts'
import type { Node } from '../engine/node.ts'
import type { Point } from '../engine/place.ts'
import type { Handle, Sound } from '../story.ts'

const mogli: Setting = { role: 'mogli' }
const home: Setting = { role: 'elephant' }
test.each<[clip: string, turns: number, log: string[], setting: Setting]>([
  [
    'Elephantin',
    1,
    [
      ...['1 trumpet 1', '1 ElephantSound', '9 AfraidSound', '9 pomsy afraid', '34 ElephantSound', '85 ElephantSound'],
      ...['88 monkey3 scare', '88 pomsy lookmogli', '125 BoyHi', '125 mogli hii'],
    ],
    mogli,
  ],
  ['ElephantBoy', 2, ['29 mogli talk'], mogli],
  ['ElephantBoy', 1, ['29 mogli talk'], { ...mogli, memory: { helloCount: 1 } }],
  // The boy talks on while she stands there and breathes.
  ['ElephantBoytalk', 2, ['14 pomsy intro', '14 mogli lookpomsy'], mogli],
  ['ElephantBoycallpomsy', 1, ['50 wish h_elephant', '50 mogli normal'], mogli],
  ['Elephanthomein', 1, ['24 ElephantWalk', '54 ElephantSound', '54 wish of others h_elephant', '54 elephant normal'], home],
  // Pomsy waves four times.
  [
    'Elephantboypomsydog',
    2,
    ['4 foodmom normal', '4 eatdad normal', '4 wish of others h_elephant1', '4 ElephantSound', '4 elephant dognormal'],
    home,
  ],
  ['Bear_in', 1, ['1 growl 1', '30 BhaluSound', '99 BhaluSound', '99 monkey3 scare', '99 bhalu angry'], { role: 'bhalu' }],
  [
    'Bear_Run',
    1,
    [
      ...['18 MonkeySound', '18 ClapSound', '18 pomsy clap', '18 monkey2 clap'],
      ...['72 HurraySound', '72 pomsy hurray', '72 monkey2 normal1', '72 bhalu blank'],
    ],
    { role: 'bhalu' },
  ],
  ['reptilein', 1, ['14 ReptileWalk', '59 pomsy scare', '59 reptile normal'], { role: 'reptile' }],
])('%s: %i turns, then %j', (clip, turns, log, setting) => {
  const whole = new ClipHarness(clip, setting).toEnd()
  expect([whole.turns, whole.log, whole.story.helloCount]).toEqual([turns, log, 0])
})

test('struck three times the lizard runs off, and the stick lies there again', () => {
  const visit = new ClipHarness('reptilein', { role: 'reptile' }).ticks()
  visit.clip.playFrom('choo')
  expect(visit.toEnd().log).toEqual(['60 ReptileWalk', '105 stick 0', '105 LaughSound', '105 pomsy laugh', '105 reptile blank'])
})

test('the shower is heard while water runs, and no longer than the elephant gives it', () => {
  const shower = new ClipHarness('Elephantshawor', { role: 'jumbo' })
  const heard = Array.from({ length: 2 * 194 }, () => shower.ticks().loops.length)
  const runs = (frame: number) => (frame >= 29 && frame < 85) || (frame >= 124 && frame < 180)
  expect(heard).toEqual(heard.map((_, tick) => (runs(tick % 194) ? 1 : 0)))
  expect([shower.ticks(50).loops.length, shower.interrupt().loops.length]).toEqual([1, 0])
})

test.each<[clip: string, frame: number, handle: Handle, sound: Sound]>([
  ['jumpfloor', 25, 'lollySND', 'LollySound'],
  ['Bear_Run', 61, 'beesSND', 'BeesSound'],
  ['Elephantgo', 73, 'elephantWalkSND', 'ElephantWalk'],
])('%s ends on %i what others began: %s', (clip, frame, handle, sound) => {
  const plays = new ClipHarness(clip, { role: 'mogli' })
  plays.story.loop(handle, sound)
  expect(plays.ticks(frame).loops).toContain(sound)
  expect(plays.ticks().loops).not.toContain(sound)
})

/** Where a picture is seen now, wherever it is in the wrapper. */
const seen = (picture: string, thing?: Node): Point[] => {
  if (!thing?.shown) return []
  if (thing instanceof Clip) return thing.things.flatMap((child) => seen(picture, child))
  return thing.layer?.show === picture ? [thing.toStage(0, 0)] : []
}
describe('who comes stands where he stopped', () => {
  test.each<[name: string, wrapper: string, comes: string, stays: string, body: string, most: number]>([
    ['mogli', 'Mc_Elephant', 'in', 'talk', 'Bitmap80', 6],
    ['elephant', 'Mc_Elephant2', 'come', 'normal', 'Bitmap80', 14],
    ['bhalu', 'Mc_bear', 'in', 'angry', '_1_1', 14],
    ['reptile', 'Mc_reptile', 'in and out', 'normal', '_234', 12],
  ])('%s', (name, wrapper, comes, stays, body, most) => {
    const { story, stage } = new ClipHarness('sh', { company: { [name]: wrapper } })
    const who = story.find(name)!
    stage.tick()
    story.ask(name, comes)
    let before: Point | undefined
    for (let tick = 0; tick < 240; tick++) {
      stage.tick()
      const [now, ...more] = seen(body, who)
      expect(more).toEqual([])
      if (before) expect(Math.hypot(now.x - before.x, now.y - before.y)).toBeLessThan(most)
      before = now
    }
    expect(who.label).toBe(stays)
  })
})

test('the bees, the bear and his shadow keep together until all are gone', () => {
  const { story, stage } = new ClipHarness('sh', { company: { bhalu: 'Mc_bear' } })
  const bhalu = story.find('bhalu')!
  stage.tick()
  story.ask('bhalu', 'runbhalu')
  const frames = Array.from({ length: 73 }, () => {
    stage.tick()
    return [...new Set(bhalu.things.flatMap((thing) => (thing?.shown ? (thing as Clip).frame : [])))]
  })
  expect(frames).toEqual(frames.map((_, tick) => (tick < 72 ? [tick] : [])))
})
