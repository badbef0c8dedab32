// Until the game has its first screen, Pomsy comes alone, and laughs when she is tapped.
import type { Playable } from '../controller/page.ts'
import type { Clip } from '../stage/clip.ts'
import type { Stage } from '../stage/stage.ts'

export function visitor(stage: Stage): Playable {
  let pomsy: Clip | undefined
  let laughs = 0
  const show = (name: string) => {
    if (pomsy) stage.root.remove(pomsy)
    pomsy = stage.root.add(stage.make(name))
    Object.assign(pomsy, { x: 400, y: 225 })
  }
  const ignore = () => {}
  return {
    createWelcome: () => show('Babystnd34normal'),
    tick() {
      stage.tick()
      if (laughs && --laughs === 0) show('Babystnd34normal')
    },
    advance: (milliseconds) => stage.tweens.advance(milliseconds),
    press({ x, y }) {
      if (!stage.touch.find(stage.root, x, y)) return
      laughs = 60
      show('Babystnd34laugh')
    },
    move: ignore,
    release: ignore,
    callPause: ignore,
    callUnpause: ignore,
  }
}
