// Shows one clip alone on a stage, for our tools.
import { type Library, Stage } from '../src/engine/stage.ts'
import { library } from '../src/library/index.ts'

/** Names that don't exist; they are left out. */
export const missing = new Set<string>()
const forgiving: Library = {
  size: library.size,
  clip(name) {
    const definition = library.clip(name)
    if (definition || library.size(name)) return definition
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
  const stage = new Stage(forgiving)
  stage.time.world = nobody as typeof stage.time.world
  const thing = stage.root.add(stage.thing(name))
  stage.tick()
  if (to !== undefined && 'goto' in thing) thing.goto(to)
  return { stage, thing }
}
