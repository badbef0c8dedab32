// The pictures: their sizes on the stage, and their files.
import catalogue from '../../made/pictures.json'

type Row = [width: number, height: number, kind?: 'jpg']
const sizes = catalogue as unknown as Record<string, Row>

export const pictureNames = Object.keys(sizes)
export const sizeOf = (id: string): [width: number, height: number] | undefined => sizes[id] && [sizes[id][0], sizes[id][1]]
export const fileOf = (id: string): string => `images/${id}.${sizes[id]?.[2] ?? 'png'}`
