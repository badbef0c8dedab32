// Paths through points.
export type Point = [x: number, y: number]

/** Parses points: points('6 14, 11 7') is [[6, 14], [11, 7]]. */
export const points = <P extends number[] = number[]>(text: string): P[] =>
  text.split(',').map((row) => row.trim().split(/\s+/).map(Number) as P)

const n = (v: number) => +v.toFixed(2)

/** A smooth outline through the points. A point that is given twice makes a corner. */
export function smooth(points: Point[], closed = true, tension = 1): string {
  const last = points.length - 1
  const at = (i: number) => (closed ? points[(i + points.length) % points.length] : points[Math.max(0, Math.min(last, i))])
  let d = `M${n(points[0][0])} ${n(points[0][1])}`
  for (let i = 0; i < (closed ? points.length : last); i++) {
    const [a, b, c, e] = [at(i - 1), at(i), at(i + 1), at(i + 2)]
    if (b[0] === c[0] && b[1] === c[1]) continue
    const k = tension / 6
    const leaves = `${n(b[0] + (c[0] - a[0]) * k)} ${n(b[1] + (c[1] - a[1]) * k)}`
    const comes = `${n(c[0] - (e[0] - b[0]) * k)} ${n(c[1] - (e[1] - b[1]) * k)}`
    d += `C${leaves} ${comes} ${n(c[0])} ${n(c[1])}`
  }
  return closed ? `${d}Z` : d
}
/** More points along the smooth line through the given ones. Further numbers, such as a thickness, are interpolated, too. */
export function curve<P extends number[]>(points: P[], steps = 10): P[] {
  const at = (i: number) => points[Math.max(0, Math.min(points.length - 1, i))]
  const between = ([a, b, c, d]: number[], t: number) =>
    0.5 * (2 * b + (c - a) * t + (2 * a - 5 * b + 4 * c - d) * t * t + (3 * b - a - 3 * c + d) * t ** 3)
  const from = (i: number) =>
    Array.from(
      { length: steps },
      (_, k) => at(i).map((_, x) => between([at(i - 1)[x], at(i)[x], at(i + 1)[x], at(i + 2)[x]], k / steps)) as P,
    )
  return [...points.slice(1).flatMap((_, i) => from(i)), points[points.length - 1]]
}
/** Straight lines from point to point. */
export const corners = (points: Point[], closed = true): string =>
  `M${points.map(([x, y]) => `${n(x)} ${n(y)}`).join('L')}${closed ? 'Z' : ''}`
export const oval = (x: number, y: number, rx: number, ry = rx): string =>
  `M${n(x - rx)} ${n(y)}A${n(rx)} ${n(ry)} 0 1 1 ${n(x + rx)} ${n(y)}A${n(rx)} ${n(ry)} 0 1 1 ${n(x - rx)} ${n(y)}Z`

/** Along its path a limb, or the stroke of a brush, has round sections: x, y and half its thickness there. */
export type Section = [x: number, y: number, radius: number]

/**
 * Its outline, and its two sides as somebody has them who walks along it. A short one ends soon behind its first
 * section.
 */
export function sides(path: Section[], short = false) {
  const all = curve(path)
  const last = all.length - 1
  const heading = all.map((_, i) => {
    const [p, q] = [all[Math.max(0, i - 1)], all[Math.min(last, i + 1)]]
    return Math.atan2(q[1] - p[1], q[0] - p[0])
  })
  /** An arc round a section, in degrees from the way ahead. */
  const arc = (i: number, from: number, to: number): Point[] => {
    const [x, y, r] = all[i]
    const steps = Math.ceil(Math.abs(to - from) / 10)
    return Array.from(
      { length: steps + 1 },
      (_, k) => heading[i] + ((from + ((to - from) * k) / (steps || 1)) * Math.PI) / 180,
    ).map((a) => [x + Math.cos(a) * r, y + Math.sin(a) * r])
  }
  const back = (p: Point): Point => {
    const [x, y] = all[0]
    const [dx, dy] = [Math.cos(heading[0]), Math.sin(heading[0])]
    const far = ((p[0] - x) * dx + (p[1] - y) * dy) * (short ? 0.5 : 0)
    return [p[0] - dx * far, p[1] - dy * far]
  }
  const [left, right] = [-90, 90].map((side) => all.map((_, i) => arc(i, side, side)[0]))
  return {
    left,
    right,
    arc,
    last,
    outline: corners([...left, ...arc(last, -90, 90), ...[...right].reverse(), ...arc(0, 90, 270).map(back)]),
  }
}
