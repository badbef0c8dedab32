// Keeps the screen on while a child looks and listens: many phones switch it off half a minute after the last touch.

/** Milliseconds after the last touch. A phone that was put aside falls asleep as usual. */
const patience = 300_000

let awake: Promise<WakeLockSentinel> | undefined
let rest: ReturnType<typeof setTimeout> | undefined

/** Call it at each touch. */
export function stayAwake(): void {
  clearTimeout(rest)
  rest = setTimeout(() => void awake?.then((lock) => lock.release()), patience)
  if (awake) return
  // Older phones don't have it, and a hidden page loses it.
  const over = () => void (awake = undefined)
  awake = navigator.wakeLock?.request('screen')
  awake?.then((lock) => lock.addEventListener('release', over), over)
}
