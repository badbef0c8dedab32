import type { Step } from '../plan.ts'
import { ask, away, hide } from '../steps.ts'

/** Somebody in the player's hand keeps the wish to himself, and is gone from where he was. */
export const taken = (bubble: 'hint' | 'phint', who: string, ...more: Step[]): Step[] => [
  hide(bubble),
  ask(who, 'blank'),
  away(who),
  ...more,
]
