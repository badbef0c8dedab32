// The drums of the boy and his father.
import type { Figure } from '../animation/rig.ts'
import type { Place } from '../engine/place.ts'

/** A drum at `here`, whose skin glows at `there`, once in so many frames. */
export const drum = (here: Place, there: Place, beat: number): Figure => ({
  pulse: {
    show: 'drumpp',
    grounded: true,
    ...there,
    scale: 0.9,
    alpha: 0,
    filter: { blur: [13, 13] },
    keys: { [beat / 2]: { scale: 1, alpha: 0.898 }, [beat]: { scale: 0.9, alpha: 0 } },
  },
  drum: { show: 'drum', grounded: true, ...here },
})
