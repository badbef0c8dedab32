import { expect, test } from 'vitest'
import { row } from './lettering.ts'

test('a letter that the alphabet lacks is named, and so are the words that need it', () => {
  expect(() => row('Olé, Pomsy')).toThrow('"Olé, Pomsy" needs the letter é')
})
