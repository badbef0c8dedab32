import { expect, test } from 'vitest'
import { family } from './our-games.ts'
import { gamesurls, getURL } from './stores.ts'

test.each([
  ['baby-pomsy-trekkora', ['GP', 'APPS', 'AZS', 'UT']],
  ['BABY-POMSY-TREKKORA', []],
  ['', []],
])('of "%s", and of no other game, there is %j', (game, columns) => {
  getURL('another')
  getURL(game)
  expect(Object.keys(gamesurls)).toEqual([game])
  expect(Object.keys(gamesurls[game])).toEqual(columns)
})

test('each of the 109 games has a name of its own, of small letters and hyphens', () => {
  expect(new Set(family).size).toBe(109)
  expect(family.filter((game) => !/^baby-pomsy(-[a-z]+)+$/.test(game))).toEqual([])
})
