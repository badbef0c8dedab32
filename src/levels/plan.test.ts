import { expect, test } from 'vitest'
import { describePlan } from '../../testing/describe-plan.ts'
import { camp } from './camp/plan.ts'
import { jungle } from './jungle/plan.ts'
import { village } from './village/plan.ts'

test.each(Object.entries({ camp, jungle, village }))('the %s reads like a story', async (name, plan) => {
  await expect(describePlan(plan)).toMatchFileSnapshot(`${name}/plan.txt`)
})
