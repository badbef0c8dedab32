// The same test for all clips that are repeated so many times before the story goes on.
import { expect, test } from 'vitest'
import type { Counter } from '../src/animation/counted-loops.ts'
import { ClipHarness, type Setting } from './clip-harness.ts'

type Counts = [clip: string, counter: Counter, turns: number, ends: string[], setting?: Setting]

export const testCounting = (...clips: Counts[]) =>
  test.each(clips)('%s, %s: %i turns, then %j', (clip, counter, turns, ends, setting) => {
    const whole = new ClipHarness(clip, setting).toEnd()
    expect([whole.turns, whole.ending, whole.story[counter]]).toEqual([turns, ends, 0])
    // Another clip may have left the counter above 0: then it goes on sooner.
    const memory = { ...setting?.memory, [counter]: turns - 1 }
    const late = new ClipHarness(clip, { ...setting, memory }).toEnd()
    expect([late.turns, late.ending, late.story[counter]]).toEqual([1, ends, 0])
  })
