// Without a place for an advertisement, and whenever none can be had, the friendly card stands in for it. So a family that
// has a network can always go on.
import type { AdvertisementKind, Advertisements, Hears, Order, Patient } from './phone.ts'

export function withStandIn(service: Patient, card: Advertisements): Patient {
  const asked: Partial<Record<AdvertisementKind, { source: Advertisements; order: Order }>> = {}
  let hears: Hears = () => {}
  const ask = (source: Advertisements, kind: AdvertisementKind, order: Order) => {
    asked[kind] = { source, order }
    source.prepare(kind, order)
  }
  card.listen((event, kind) => hears(event, kind))
  service.listen((event, kind) => {
    const { source, order } = asked[kind]!
    // What comes too late isn't shown any more. If it is all the same, the game is silent until it hears of its end.
    if (source === card && event !== 'dismiss') return
    if (event === 'failed') ask(card, kind, order)
    else hears(event, kind)
  })
  return {
    ...service,
    listen: (to) => void (hears = to),
    prepare: (kind, order) => ask(order.unit ? service : card, kind, order),
    isReady: async (kind) => !!(await asked[kind]?.source.isReady(kind)),
    show: (kind) => asked[kind]?.source.show(kind),
  }
}
