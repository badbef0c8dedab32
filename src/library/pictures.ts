// The pictures: their sizes on the stage, and their files.
import catalogue from '../../made/pictures.json'

/** Small pictures share a file: each lies from one byte of it to another. */
type Row = [width: number, height: number, kind?: 'jpg' | 'pack', ...bytes: number[]]
const sizes = catalogue as unknown as Record<string, Row>

export const pictureNames = Object.keys(sizes)
export const sizeOf = (id: string): [width: number, height: number] | undefined => sizes[id] && [sizes[id][0], sizes[id][1]]
export function fileOf(id: string): string {
  const [, , kind = 'png'] = sizes[id] ?? []
  return kind === 'pack' ? 'images/small.pack' : `images/${id}.${kind}`
}
/** From where to where it lies in its file; nothing if that is its own. */
export const bytesIn = (id: string): number[] => sizes[id].slice(3) as number[]
