// Puts a hand or a foot somewhere: how far the two joints above it must bend for that.
import type { Figure } from './rig.ts'

const radian = Math.PI / 180
/** The same turn, told so that it lies next to another one. */
export const around = (angle: number, centre: number) => angle - 360 * Math.round((angle - centre) / 360)

/**
 * The turns of shoulder and elbow that bring the hand of an arm to a point, or as near as it gets. Sign 1 or -1 says to which
 * side the elbow goes.
 */
export function reach(
  figure: Figure,
  [upper, lower, end]: [upperArm: string, forearm: string, hand: string],
  [x, y]: [x: number, y: number],
  side: 1 | -1,
): [shoulder: number, elbow: number] {
  const at = (part: string) => ({ x: figure[part].x ?? 0, y: figure[part].y ?? 0 })
  const [shoulder, elbow, hand] = [at(upper), at(lower), at(end)]
  const way = (from: { x: number; y: number }, to: { x: number; y: number }) => ({
    length: Math.hypot(to.x - from.x, to.y - from.y),
    angle: Math.atan2(to.y - from.y, to.x - from.x) / radian,
  })
  const [first, second, whole] = [way(shoulder, elbow), way(elbow, hand), way(shoulder, { x, y })]
  const most = first.length + second.length - 0.01
  const far = Math.min(most, Math.max(Math.abs(first.length - second.length) + 0.01, whole.length))
  const corner = Math.acos((first.length ** 2 + far ** 2 - second.length ** 2) / (2 * first.length * far)) / radian
  const lifted = whole.angle + side * corner
  const bent = {
    x: shoulder.x + first.length * Math.cos(lifted * radian),
    y: shoulder.y + first.length * Math.sin(lifted * radian),
  }
  const tip = { x: shoulder.x + far * Math.cos(whole.angle * radian), y: shoulder.y + far * Math.sin(whole.angle * radian) }
  const turn = around(lifted - first.angle, 0)
  // An elbow bends one way only, through more than a half turn at the most.
  return [turn, around(way(bent, tip).angle - second.angle - turn, -100 * side)]
}
