// Interpolates numbers between stops: smoothly, with a rest only where a movement turns back.

/** The speed of a number at a stop: 0 where it turns back or rests. */
function pace(stops: number[], values: number[][], i: number, n: number): number {
  if (i === 0 || i === stops.length - 1) return 0
  const before = (values[i][n] - values[i - 1][n]) / (stops[i] - stops[i - 1])
  const after = (values[i + 1][n] - values[i][n]) / (stops[i + 1] - stops[i])
  return before * after > 0 ? (2 * before * after) / (before + after) : 0
}

/** Gives the numbers of any frame; each is computed once. */
export function interpolate<Numbers extends number[]>(
  stops: number[],
  values: Numbers[],
  steady: boolean,
): (frame: number) => Numbers {
  const paces = steady ? [] : values.map((all, i) => all.map((_, n) => pace(stops, values, i, n)))
  const known: Numbers[] = []
  const at = (frame: number): Numbers => {
    const next = stops.findIndex((stop) => stop > frame)
    const i = next < 0 ? stops.length - 1 : Math.max(0, next - 1)
    if (next <= 0 || frame === stops[i]) return values[i]
    const length = stops[next] - stops[i]
    const t = (frame - stops[i]) / length
    return values[i].map((from, n) => {
      const far = values[next][n] - from
      if (steady) return from + (far * (frame - stops[i])) / length
      const [leaves, comes] = [paces[i][n], paces[next][n]]
      return from + far * t * t * (3 - 2 * t) + length * t * (1 - t) * (leaves * (1 - t) - comes * t)
    }) as Numbers
  }
  return (frame) => (known[frame] ??= at(frame))
}
