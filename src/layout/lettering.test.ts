import { expect, test } from 'vitest'
import { row } from './lettering.ts'

test('the error for a missing letter names the letter and the text', () => {
  expect(() => row('Olé, Pomsy')).toThrow('"Olé, Pomsy" needs the letter é')
})
