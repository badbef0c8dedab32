// Warnings after a good play: faults that no player notices, but that we should mend.
import { Clip } from '../src/engine/clip.ts'
import type { HeadlessGame } from './headless-game.ts'
import type { PlaySession } from './play-session.ts'

/** Records everybody who is sent to a state that he doesn't have. */
const unknown = new Set<string>()
for (const way of ['goto', 'playFrom'] as const) {
  const go = Clip.prototype[way]
  Clip.prototype[way] = function (this: Clip, to: string | number) {
    if (typeof to === 'string' ? !(to in this.labels) : to >= this.frames) unknown.add(`${this.layer?.name} ${to}`)
    go.call(this, to)
  }
}

export class PlayWarnings {
  constructor(private readonly headless: HeadlessGame) {
    unknown.clear()
    const { game } = headless
    const find = game.find.bind(game)
    game.find = (path) => {
      const thing = find(path)
      if (!thing) unknown.add(path)
      return thing
    }
  }

  /** The names and states that don't exist. */
  get strangers(): string[] {
    return [...unknown]
  }

  after({ beside }: PlaySession): string[] {
    const loops = [...this.headless.player.loops].map(({ sound }) => sound)
    const heard = loops.filter((sound) => !/^(Ingame|Welcome|Win)Sound/.test(sound))
    return [
      ...[...beside].map(([why, times]) => `${times} taps beside: ${why}`),
      ...(unknown.size ? [`nobody knows ${this.strangers.join(', ')}`] : []),
      ...(heard.length ? [`still heard: ${heard.join(', ')}`] : []),
    ]
  }
}
