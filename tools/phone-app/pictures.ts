// The icon and the start picture. Each picture of Capacitor's templates becomes one of ours, in its size.
import { writeFileSync } from 'node:fs'
import sharp from 'sharp'
import { render } from '../../art/kit/render.ts'
import { icon } from '../../art/screens/icon.ts'
import { pages } from '../../art/screens/pages.ts'
import { filesIn } from './change.ts'

/** Old phones show an icon as it is, so it brings its own shape along. */
async function cut(picture: Buffer, roundness: number): Promise<Buffer> {
  const { width } = await sharp(picture).metadata()
  const shape = `<svg width="${width}" height="${width}"><rect width="100%" height="100%" rx="${roundness * 100}%" /></svg>`
  return sharp(picture)
    .composite([{ input: Buffer.from(shape), blend: 'dest-in' }])
    .toBuffer()
}

/** Phones cut a shape of their own out of the icon, and some move it a little. This is what always remains. */
const middleOf = (whole: Buffer) =>
  sharp(whole).extract({ left: 256, top: 256, width: 1024, height: 1024 }).removeAlpha().toBuffer()

/** The icon as Android shows it while the app starts: round, large, and with a margin that belongs to the system. */
export async function startPicture(file: string): Promise<void> {
  const round = await cut(await middleOf(render(icon, 2.4).asPng()), 0.5)
  const margin = { top: 192, bottom: 192, left: 192, right: 192, background: '#fff0' }
  await sharp(round).resize(768).extend(margin).toFile(file)
}

export async function pictures(folder: string): Promise<void> {
  const whole = render(icon, 2.4).asPng()
  const middle = await middleOf(whole)
  for (const file of filesIn(folder, '.png')) {
    const { width } = await sharp(file).metadata()
    const sized = (picture: Buffer) => sharp(picture).resize(width).toBuffer()
    if (/foreground/.test(file)) writeFileSync(file, await sized(whole))
    else if (/launcher/.test(file)) writeFileSync(file, await cut(await sized(middle), /round/.test(file) ? 0.5 : 0.2))
    else if (/AppIcon/.test(file)) writeFileSync(file, await sized(middle))
    else if (/splash/.test(file)) {
      // Just what the page shows while it loads.
      const input = render(pages.preloader_pomsy, (width * 0.4) / pages.preloader_pomsy.w).asPng()
      const white = sharp({ create: { width, height: width, channels: 3, background: 'white' } })
      await white.composite([{ input }]).toFile(file)
    }
  }
}
