import { expect, test } from 'vitest'
import { HeadlessGame } from '../../testing/headless-game.ts'

// What is heard until the first wish or the first line, in ticks since the level or its first tap.
test.each<[level: number, tap: [x: number, y: number] | undefined, opening: string[]]>([
  // The plane has flown past, and the camp has appeared.
  [1, undefined, ['0 PlaneSound', '130 a wish']],
  [2, undefined, ['0 SobSound']],
  // They ride into the village, and greet when everybody is there.
  [3, [390, 290], ['0 ElephantSound', '0 ElephantWalk', '90 BoyHi', '101 PomsyHi']],
])('level %i, first tap %s: %j', (level, tap, opening) => {
  const headless = new HeadlessGame()
  const { game, player } = headless
  game.currentLevel = level
  game.flow.startGame()
  if (tap) headless.ticks(20).tap(...tap)
  const told: string[] = []
  for (let tick = 0; tick <= 130; tick++) {
    told.push(...player.heard.splice(0).map((sound) => `${tick} ${sound}`))
    if (game.nextAction && !told.some((line) => line.endsWith('wish'))) told.push(`${tick} a wish`)
    headless.ticks()
  }
  expect(told).toEqual(opening)
})
