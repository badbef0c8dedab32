// The places of the father's parts when he stands. 0, 0 is the middle of his collar.
import { covering, type Place } from '../engine/place.ts'
import { body, leftArm, rightArm } from './father.ts'

/** Standing he is larger, because the win screen shows him at 0.531. */
const large: Place = { scale: 2.1 }
const hangs = { right: rightArm([35, 32], [39, 65], -6), left: leftArm([-35, 32], [-39, 65], 6) }

/** `pictureOf` gives the place of the picture inside a part. */
export function standing(pictureOf: (part: string) => Place) {
  /** A standing part is placed so that its picture is where the seated part of the same picture would have it. */
  const like = (own: string, seated: string, place: Place): Place => covering(pictureOf(own), large, place, pictureOf(seated))
  const hand = (place: Place): Place => covering(pictureOf('dadfinger'), large, place, { x: -21.6, y: -6, scale: 0.6 })
  return {
    head: { x: 1, y: -47.5, scale: 2.12, turn: 3 },
    legs: { x: 0, y: 113.4, scale: 2.1 },
    body: like('dadbody', 'fbody', body),
    rightUpperArm: like('dadarm', 'fhand5copy', hangs.right.upper),
    leftUpperArm: like('dadlarm', 'fsh', hangs.left.upper),
    rightForearm: like('dadhand', 'fhand2', hangs.right.fore),
    leftForearm: like('dadhand', 'fhand2copy', hangs.left.fore),
    rightHand: hand(hangs.right.hand),
    leftHand: hand(hangs.left.hand),
  } satisfies Record<string, Place>
}
