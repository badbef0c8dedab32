// Screens follow each other like the pages of a book: the old one is still seen for a moment as it goes.

/** The canvas still shows the old screen; its picture fades over what is painted next. */
export function fadeScreen(canvas: HTMLCanvasElement): void {
  const old = document.createElement('canvas')
  old.width = canvas.width
  old.height = canvas.height
  old.getContext('2d')?.drawImage(canvas, 0, 0)
  canvas.after(old)
  old.animate({ opacity: [1, 0] }, { duration: 200, fill: 'forwards' }).onfinish = () => {
    old.remove()
    // Safari keeps the memory of a canvas that has a size.
    old.width = 0
  }
}
