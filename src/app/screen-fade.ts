// Fades from one screen to the next.

/** The canvas still shows the old screen: lays a copy of it over the canvas. Call the result to let that fade out. */
export function coverScreen(canvas: HTMLCanvasElement): () => void {
  const old = document.createElement('canvas')
  old.width = canvas.width
  old.height = canvas.height
  old.getContext('2d')?.drawImage(canvas, 0, 0)
  canvas.after(old)
  return () => {
    old.animate({ opacity: [1, 0] }, { duration: 200, fill: 'forwards' }).onfinish = () => {
      old.remove()
      // Safari frees the memory of a canvas only if its size is 0.
      old.width = 0
    }
  }
}
