import { expect, test } from 'vitest'
import { library } from './first-clips.ts'
import { usedPictures } from './used-pictures.ts'

test('the first screens need no clips but the first ones', () => {
  const shown = [...usedPictures(['Welcome', 'Tutorial', 'Instruction', 'CreditScreen'])]
  expect(shown.filter((name) => name && !library.size(name))).toEqual([])
})
