import { expect, test } from 'vitest'
import { missingFrom } from '../../testing/check-plan.ts'
import { describePlan } from '../../testing/describe-plan.ts'
import { camp } from './camp/plan.ts'
import { jungle } from './jungle/plan.ts'
import { village } from './village/plan.ts'

const plans = Object.entries({ camp, jungle, village })

test.each(plans)('the scene of the %s has everything that its plan names', (_, plan) => {
  expect(missingFrom(plan)).toEqual([])
})

test.each(plans)('the %s reads like a story', async (name, plan) => {
  await expect(describePlan(plan)).toMatchFileSnapshot(`${name}/plan.txt`)
})
