// The size of the stage, and the pictures and sounds that the page loads before the game begins.
import { sounds } from '../sound-names.ts'
import { fileOf, pictureNames } from './pictures.ts'

type Asset = { src: string; id: string }

const pictures: Asset[] = pictureNames.map((id) => ({ src: fileOf(id), id }))
/** The two buttons that show these load icons of their own. */
const leftOut = ['fb', 'utube']

export const properties = {
  width: 800,
  height: 480,
  fps: 30,
  color: '#FFFFFF',
  opacity: 1,
  /** The listed pictures. Those that are painted inside a part have a ~ in their name. */
  manifest: pictures.filter(({ id }) => !id.includes('~')),
  preloads: [],
}
export const manifest = pictures.filter(({ id }) => !leftOut.includes(id))
export const sound_manifest = sounds.map((id) => ({ src: `sounds/${id}.mp3`, id }))
