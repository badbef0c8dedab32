import { expect, test } from 'vitest'
import { HeadlessGame } from '../../testing/headless-game.ts'
import { toy } from '../../testing/toy-level/plan.ts'
import { type Icon, Links, links } from './links.ts'

/** The links that can be seen; those that can be tapped in capitals. */
const row = ({ game }: HeadlessGame) =>
  links
    .map((link) => ({ link, button: game.currentScreen?.find(link) }))
    .filter(({ button }) => button?.visible)
    .map(({ link, button }) => (button!.deaf ? link.toLowerCase() : link.toUpperCase()))
    .join(' ')
const welcome = (showLink: boolean) => {
  const headless = new HeadlessGame({ plans: [toy] })
  headless.game.links.promotion.showLink = showLink
  headless.game.createWelcome()
  return headless
}

test.each([
  [true, true, 'BTNBRAND'],
  [false, false, 'btnyoutube btnbrand morebtn'],
  // What was hidden when the screen was created stays hidden.
  [true, false, 'btnbrand'],
  [false, true, 'BTNBRAND'],
])('made with links %s, first seen with links %s: %s', (made, seen, then) => {
  const headless = welcome(made)
  headless.game.links.promotion.showLink = seen
  expect(row(headless.ticks())).toBe(then)
  headless.game.links.promotion.showLink = !seen
  expect(row(headless.ticks(9)), 'a screen that is shown stays as it is').toBe(then)
})

test('every screen has the same links, and the credits have one more', () => {
  const headless = welcome(true).push('BtnSetting').ticks(12).push('BtnCredit').ticks(10)
  expect(row(headless)).toBe('BTNBRAND MAKERURL')
  for (const button of ['BtnBack', 'BtnPlay']) expect(row(headless.push(button).ticks(10)), button).toBe('BTNBRAND')
})

test('the sign with the stars stays as it is under a finger', () => {
  const { game } = welcome(true).ticks()
  const sign = game.currentScreen!.find('BtnBrand')!
  const { scale } = sign
  game.press({ ...sign.toStage(0, 0), id: 1, kind: 'touch' })
  game.advance(100)
  expect(sign.scale).toBe(scale)
})

test('a link opens nothing and leaves the settings open; a tap on a mere picture closes them', () => {
  for (const [showLink, open] of [
    [true, true],
    [false, false],
  ]) {
    const headless = welcome(showLink).ticks().push('BtnSetting').ticks(12).push('BtnBrand').ticks(12)
    expect(headless.game.currentScreen?.find('BtnSound')?.visible).toBe(open)
  }
})

test('icons: the usual one by default, none if it is missing', () => {
  const shown: [Icon, string?][] = []
  const ours = new Links((...icon) => void shown.push(icon))
  ours.promotion = { showLink: false, btn1Img: '', btn2Img: undefined }
  ours.allBtnName(welcome(true).game.currentScreen!)
  expect(shown).toEqual([
    ['fb', '../TabImages/apple_img.png'],
    ['utube', undefined],
  ])
})
