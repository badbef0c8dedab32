// The icon and the start picture. Each picture of Capacitor's templates becomes one of ours, in its size.
import { writeFileSync } from 'node:fs'
import sharp from 'sharp'
import { render } from '../../art/kit/render.ts'
import { icon, pages } from '../../art/screens/pages.ts'
import { filesIn } from './change.ts'

/** Old phones show an icon as it is, so it brings its own shape along. */
async function cut(picture: Buffer, roundness: number): Promise<Buffer> {
  const { width } = await sharp(picture).metadata()
  const shape = `<svg width="${width}" height="${width}"><rect width="100%" height="100%" rx="${roundness * 100}%" /></svg>`
  return sharp(picture)
    .composite([{ input: Buffer.from(shape), blend: 'dest-in' }])
    .toBuffer()
}

export async function pictures(folder: string): Promise<void> {
  const whole = render(icon, 2.4).asPng()
  // Phones cut a shape of their own out of it, and some move it a little.
  const middle = await sharp(whole).extract({ left: 256, top: 256, width: 1024, height: 1024 }).removeAlpha().toBuffer()
  for (const file of filesIn(folder, '.png')) {
    const { width } = await sharp(file).metadata()
    const sized = (picture: Buffer) => sharp(picture).resize(width).toBuffer()
    if (/foreground/.test(file)) writeFileSync(file, await sized(whole))
    else if (/launcher/.test(file)) writeFileSync(file, await cut(await sized(middle), /round/.test(file) ? 0.5 : 0.2))
    else if (/AppIcon/.test(file)) writeFileSync(file, await sized(middle))
    else {
      // Just what the page shows while it loads.
      const input = render(pages.preloader_pomsy, (width * 0.4) / pages.preloader_pomsy.w).asPng()
      const white = sharp({ create: { width, height: width, channels: 3, background: 'white' } })
      await white.composite([{ input }]).toFile(file)
    }
  }
}
