// A low bunch of leaves, as it grows everywhere close to the viewer.
import { seededRandom } from '../../../src/engine/random.ts'
import { type Art, together } from '../../kit/brush.ts'
import { blade } from '../plants/leaves.ts'

export const leafy = ['#4aa66c', '#3a9470', '#2f836c', '#5fb76c']

export const clump = (x: number, y: number, high: number, seed: number): Art => {
  const r = seededRandom(seed)
  const art: Art[] = []
  for (let i = 0; i < 5; i++) {
    const k = i / 2 - 1
    const lean = k * high * 0.8
    art.push(
      blade(
        [
          [x + k * 4, y],
          [x + lean * 0.35, y - high * 0.62],
          [x + lean, y - high * (1 - Math.abs(k) * 0.35) * (0.9 + r() * 0.2)],
        ],
        high * 0.22,
        leafy[(i + seed) % 4],
        { veins: 0, line: 0.8 },
      ),
    )
  }
  return together(art)
}
