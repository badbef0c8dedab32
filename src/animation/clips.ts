import type { Definition } from '../engine/definition.ts'

/** Clips by name. What a function tells is built when it is first needed. */
export type Clips = Record<string, Definition | (() => Definition)>
