// Fades from one screen to the next.

/** The canvas still shows the old screen: a copy of it lies over the new one and fades out. */
export function fadeScreen(canvas: HTMLCanvasElement): void {
  const old = document.createElement('canvas')
  old.width = canvas.width
  old.height = canvas.height
  old.getContext('2d')?.drawImage(canvas, 0, 0)
  canvas.after(old)
  old.animate({ opacity: [1, 0] }, { duration: 200, fill: 'forwards' }).onfinish = () => {
    old.remove()
    // Safari frees the memory of a canvas only if its size is 0.
    old.width = 0
  }
}
