// Sees to it that an advertisement ends, also one that never begins, or goes without a word.
import type { AdvertisementKind, Advertisements, Hears, Patient } from './phone.ts'

const patience = 8000

export function patient(service: Advertisements): Patient {
  let hears: Hears = () => {}
  let waiting: ReturnType<typeof setTimeout> | undefined
  let shown: AdvertisementKind | undefined
  service.listen((event, kind) => {
    if (event === 'present' || event === 'dismiss') clearTimeout(waiting)
    if (event === 'will present' || event === 'present') shown = kind
    if (event === 'dismiss') shown = undefined
    hears(event, kind)
  })
  return {
    listen: (to) => void (hears = to),
    prepare: (kind) => service.prepare(kind),
    isReady: (kind) => service.isReady(kind),
    show(kind) {
      clearTimeout(waiting)
      // The player did what was asked: it counts as seen.
      waiting = setTimeout(() => {
        shown = undefined
        hears('present', kind)
        hears('dismiss', kind)
      }, patience)
      service.show(kind)
    },
    touched() {
      if (!shown) return
      const kind = shown
      shown = undefined
      hears('dismiss', kind)
    },
  }
}
