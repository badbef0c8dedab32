// Poses told by what the hands do: the arms follow them, however the body leans.
import { inverse, type Matrix, matrix, outward, times } from '../stage/place.ts'
import { around } from './reach.ts'
import type { Bend, Figure, Joints, Pose } from './rig.ts'

type At = [x: number, y: number]
export type Arm = {
  parts: [upperArm: string, forearm: string, hand: string]
  joints: [shoulder: string, elbow: string, wrist: string]
  /** Where the elbow goes when it can choose. */
  out: At
  /** How long the forearm is, where the resting hand lies on it and not at its end. */
  forearm?: number
  /** About how far the forearm turns when the arm is used: of two ways round it takes the one through here. */
  sweep?: number
  /** The joint between the fingers in which a thing turns. */
  grip?: string
  /** Grows as long as it must. */
  elastic?: true
}
/** Where a hand is, and how it is turned; in line with the forearm when it isn't said. */
export type Hand = [x: number, y: number, turn?: number]
/** A thing in the hand: its tip, told from the fingers, lies at a point. The thing is turned so far, and so is the hand. */
export type Tool = { tip: At; at: At; turn: number; hand: number }

const radian = Math.PI / 180
const short = (v: number) => Math.round(v * 100) / 100
const minus = ([x, y]: At, ...more: At[]): At => more.reduce(([a, b], [c, d]) => [a - c, b - d], [x, y])
const turned = ([x, y]: At, degrees: number): At => {
  const to = outward(matrix({ turn: degrees }), x, y)
  return [to.x, to.y]
}

const wayOf = ([x, y]: At) => ({ length: Math.hypot(x, y), angle: Math.atan2(y, x) / radian })
/** The corner between two sides of a triangle, opposite to the third one. */
const corner = (a: number, b: number, opposite: number) =>
  Math.acos(Math.max(-1, Math.min(1, (a * a + b * b - opposite * opposite) / (2 * a * b || 1e-9)))) / radian
/** So much longer or shorter a forearm may look: the hand covers its end. */
const give = 5
/** An arm that grows stays a little bent: this is how much of its length it reaches. */
const bends = 0.86

/** Gives poses of a figure: first what the hands do, then how the rest of it bends. A shoulder may be shifted there. */
export function handling<Name extends string>(figure: Figure, joints: Joints, arms: Record<Name, Arm>) {
  const at = (part: string): At => [figure[part].x ?? 0, figure[part].y ?? 0]
  const pivot = (joint: string): At => {
    const point = joints[joint].at
    return typeof point === 'string' ? at(point) : point
  }
  const bent = (joint: string, bend: Bend = 0): Matrix => {
    const { turn = 0, x = 0, y = 0, scale } = typeof bend === 'number' ? { turn: bend } : bend
    const middle = pivot(joint)
    return matrix({ x: middle[0] + x, y: middle[1] + y, turn, scale, middle })
  }
  /** What all that holds this joint does to it. */
  const carried = (joint: string, pose: Pose): Matrix => {
    const holder = Object.keys(joints).find((name) => joints[name].moves.includes(joint))
    return holder ? times(carried(holder, pose), bent(holder, pose[holder])) : [1, 0, 0, 1, 0, 0]
  }

  function reaching(arm: Arm, [x, y, turn]: Hand, pose: Pose): Pose {
    const [shoulder, elbow, wrist] = arm.joints
    const [upper, lower, hand] = arm.joints.map(pivot)
    const lift = typeof pose[shoulder] === 'object' ? pose[shoulder] : {}
    const body = carried(shoulder, pose)
    const point = outward(inverse(body), x, y)
    const way = wayOf(minus([point.x, point.y], upper, [lift.x ?? 0, lift.y ?? 0]))
    const hangs = wayOf(minus(lower, upper))
    const rests = wayOf(minus(hand, lower))
    const grows = arm.elastic ? Math.max(1, way.length / (bends * (hangs.length + rests.length))) : 1
    const upperArm = hangs.length * grows
    const length = (arm.forearm ?? rests.length) * grows

    // How far the upper arm may turn away from the way to the point: as far as it likes where that is short.
    const slack = arm.elastic ? 0 : give
    const [least, most] = [length - slack, length + slack].map((fore) => corner(upperArm, way.length, fore))
    const likes = around(wayOf(arm.out).angle - way.angle, 0)
    const lifts = way.angle + Math.sign(likes) * Math.min(most, Math.max(least, Math.abs(likes)))
    const [ex, ey] = turned([upperArm, 0], lifts)
    const fore = wayOf(minus(turned([way.length, 0], way.angle), [ex, ey]))

    const lifted = around(lifts - hangs.angle, 0)
    const whole = around(fore.angle - rests.angle, arm.sweep ?? 0)
    // A stiff forearm hides some of itself behind the hand, or shows more.
    const slide = arm.elastic ? 0 : Math.min(fore.length, length + give) / rests.length - 1
    const [dx, dy] = minus(hand, lower)
    const leans = wayOf([body[0], body[1]]).angle
    const twist = turn === undefined ? 0 : around(turn - restOf(arm) - whole - leans, 0)
    return {
      [shoulder]: { ...lift, turn: short(lifted), long: short(grows) },
      [elbow]: { turn: short(whole - lifted), long: arm.elastic ? short(fore.length / rests.length) : 1 },
      [wrist]: { turn: short(twist), x: short(dx * slide), y: short(dy * slide) },
    }
  }
  const restOf = ({ parts }: Arm) => figure[parts[2]].turn ?? 0

  function using(arm: Arm, { tip, at: point, turn, hand }: Tool, pose: Pose): Pose {
    const grip = arm.grip!
    const swung = hand - restOf(arm)
    const [x, y] = minus(point, turned(tip, turn), turned(minus(pivot(grip), at(arm.parts[2])), swung))
    return { ...reaching(arm, [x, y, hand], pose), [grip]: short(turn - swung) }
  }

  return (hands: Partial<Record<Name, Hand | Tool>>, pose: Pose = {}): Pose => {
    const bends = Object.entries<Hand | Tool | undefined>(hands).map(([name, hand]) => {
      const arm = arms[name as Name]
      return Array.isArray(hand) ? reaching(arm, hand, pose) : hand ? using(arm, hand, pose) : {}
    })
    return Object.assign({}, pose, ...bends)
  }
}
