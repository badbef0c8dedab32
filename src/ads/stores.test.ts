import { expect, test } from 'vitest'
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
