import type { Definition } from '../engine/definition.ts'

/** Clips by name. A function is called when its clip is first needed. */
export type Clips = Record<string, Definition | (() => Definition)>
