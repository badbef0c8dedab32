import { expect, test } from 'vitest'
import { domainOf, getQueryString } from './domain.ts'

const settings = { portal: 'https://portal.example/games', renamed: ['old.example', 'new.example'] }

test.each([
  ['https://kids.example/play?x=1', 'kids.example'],
  ['http://kids.example:8080', 'kids.example:8080'],
  ['https://kids.example#top', 'kids.example'],
  ['', 'portal.example'],
  ['file:///sdcard/index.html', 'file:'],
  ['https://old.example/', 'new.example'],
  ['https://old.example:81/', 'old.example:81'],
  ['https://cdn.example/?a=b&REF=123456kids.example%2F&c', 'kids.example%2F'],
  ['https://cdn.example/?ref=123456old.example', 'old.example'],
  ['https://cdn.example/?ref=1234', ''],
  ['https://cdn.example/', ''],
  ['https://CDN.example/', 'CDN.example'],
])('the game on %s is shown by "%s"', (address, domain) => {
  expect(domainOf(address, settings)).toBe(domain)
})

test.each([
  ['a?xref=1&ref=2&ref=3', '2'],
  ['a?ref=&b', ''],
  ['a#b&ref=4', '4'],
  ['a?b=ref', undefined],
])('in %s the field is %j', (address, value) => {
  expect(getQueryString('ref', address)).toBe(value)
})
