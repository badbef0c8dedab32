// In the page: the finger of a robot.
import type { Game } from '../../src/game/game.ts'
import type { Tap } from '../../testing/robot-player.ts'

export function touch(game: Game, { x, y }: Tap): void {
  const finger = { x, y, id: 1, kind: 'touch' } as const
  game.press(finger)
  game.release(finger)
}
