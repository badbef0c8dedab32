// Shows one clip alone on a stage, for our tools.
import { type Library, Stage } from '../src/engine/stage.ts'
import { library } from '../src/library/index.ts'

/** Names that don't exist; they are left out. */
export const missing = new Set<string>()
const soFar: Library = {
  size: library.size,
  clip(name) {
    const told = library.clip(name)
    if (told || library.size(name)) return told
    missing.add(name)
    return { layers: [] }
  },
}
/** All counters are full, so that loops go on to their end. */
const enough = () => 99
const nobody: unknown = new Proxy(() => nobody, {
  get: (_, name) => (name === Symbol.toPrimitive ? enough : nobody),
  apply: () => nobody,
  set: () => true,
})

/** On its first frame, or at this label or frame. */
export function soloClip(name: string, to?: string | number) {
  const stage = new Stage(soFar)
  stage.time.world = nobody as typeof stage.time.world
  const thing = stage.root.add(stage.thing(name))
  stage.tick()
  if (to !== undefined && 'goto' in thing) thing.goto(to)
  return { stage, thing }
}
