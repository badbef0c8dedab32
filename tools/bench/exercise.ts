// Tells how fast this machine is at the moment, by some work of each kind that a page does: numbers and painting.

/** So many milliseconds of processor time it needs where the limits were set. A cheap phone needs about a quarter more. */
export const usual = 15

/** Runs in a page. It needs hardly any new memory: that takes a busy machine so long that it would tell little else. */
export function exercise(): void {
  const context = Object.assign(document.createElement('canvas'), { width: 200, height: 120 }).getContext('2d')!
  let number = 1
  for (let turn = 0; turn < 400; turn++) {
    for (let i = 0; i < 1000; i++) number = (number * 48271) % 2147483647
    context.fillStyle = `rgba(${number % 255},0,0,0.5)`
    context.beginPath()
    context.ellipse(100, 60, 90, 50, turn, 0, 7)
    context.fill()
  }
  context.getImageData(0, 0, 1, 1)
}
