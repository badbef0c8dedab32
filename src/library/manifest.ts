// The stage, and what the page loads before anything can play on it.
import { sounds } from '../sound-names.ts'
import { fileOf, pictureNames } from './pictures.ts'

type Asset = { src: string; id: string }

const pictures: Asset[] = pictureNames.map((id) => ({ src: fileOf(id), id }))
/** The links to other places lay pictures of their own over these two. */
const leftOut = ['fb', 'utube']

export const properties = {
  width: 800,
  height: 480,
  fps: 30,
  color: '#FFFFFF',
  opacity: 1,
  /** The catalogue. What the parts paint for themselves has a ~ in its name and is no symbol. */
  manifest: pictures.filter(({ id }) => !id.includes('~')),
  preloads: [],
}
export const manifest = pictures.filter(({ id }) => !leftOut.includes(id))
export const sound_manifest = sounds.map((id) => ({ src: `sounds/${id}.mp3`, id }))
