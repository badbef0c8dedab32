import { expect, test } from 'vitest'
import { camp } from './camp/plan.ts'
import { tell } from './telling.ts'

test('the night camp reads like a story', async () => {
  await expect(tell(camp)).toMatchFileSnapshot('camp/plan.txt')
})
