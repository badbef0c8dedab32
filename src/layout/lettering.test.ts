import { expect, test } from 'vitest'
import { row } from './lettering.ts'
import { titleRow } from './title-letters.ts'

test.each([
  [row, 'Olé, Pomsy', 'é'],
  [titleRow, 'Level 4', '4'],
])('the error for a missing letter names the letter and the text', (write, text, letter) => {
  expect(() => write(text)).toThrow(`"${text}" needs the letter ${letter}`)
})
