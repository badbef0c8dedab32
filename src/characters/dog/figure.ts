// Dabbo the puppy put together, facing right: on his four legs, begging, lying, and curled up in Pomsy's lap.
import { begs, cuddles, type DogPart, dogParts, lies, stands } from '../../../art/playmates/dogposes.ts'
import type { Figure, Joints } from '../../library/rig.ts'
import type { Place } from '../../stage/place.ts'

export type DogFace = {
  /** Which drawing of his mouth: 0 at rest, 1 chewing, 6 happy, 7 with the ball. */
  mouth?: number
  eyes?: 'dogeyenormal' | 'dogeyenormalcopy' | 'dogeyenormalcopy2' | 'dogeyeTENCE'
}
const put =
  (pose: Partial<Record<DogPart, Place>>) =>
  ({ mouth = 0, eyes = 'dogeyenormal' }: DogFace = {}): Figure =>
    Object.fromEntries(
      Object.entries(pose).map(([part, place]) => [
        part,
        { show: part === 'eyes' ? eyes : dogParts[part as DogPart], ...place, ...(part === 'mouth' ? { frame: mouth } : {}) },
      ]),
    )
export const onFourLegs = put(stands)
export const begging = put(begs)
export const lying = put(lies)
export const cuddling = put(cuddles)

/** He nods about the neck, wags about the root of his tail, and his ears hang down. A leap moves all of him. */
const joints = (neck: [number, number], hips: [number, number]): Joints => ({
  earNear: { at: 'nearEar', moves: ['nearEar'] },
  earFar: { at: 'farEar', moves: ['farEar'] },
  neck: { at: neck, moves: ['earNear', 'earFar', 'mouth', 'eyes', 'head'] },
  wag: { at: 'tail', moves: ['tail'] },
  back: { at: hips, moves: ['neck', 'wag', 'body'] },
  frontNear: { at: 'nearFront', moves: ['nearFront'] },
  frontFar: { at: 'farFront', moves: ['farFront'] },
  hindNear: { at: 'nearHind', moves: ['nearHind'] },
  hindFar: { at: 'farHind', moves: ['farHind'] },
  leap: { at: hips, moves: ['back', 'frontNear', 'frontFar', 'hindNear', 'hindFar', 'haunch'] },
})
export const standing = joints([2, 4], [-24, 40])
export const inLap = joints([-8, 30], [-20, 45])
