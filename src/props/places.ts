// Where things lie that pass from one clip to another: on the stage of their level.
import { covering, inside, type Place } from '../stage/place.ts'

/** Standing Pomsy at the camp. */
export const pomsyAtTent: Place = { x: 353.2, y: 248.2, scale: [-0.467, 0.467] }
/** Pomsy on her mat there, and her empty bowl beside her. */
export const pomsyOnMat: Place = { x: 300.1, y: 311, scale: [-0.714, 0.714] }
export const pomsyBowl: Place = { x: 327.9, y: 381.7, scale: 1.05 }
/** Where the ball that she throws to the dog comes to rest. */
export const thrownBall: Place = { x: 611.1, y: 329.3, scale: [0.793, 0.804], turn: -1.1 }

/** A place on the stage as somebody sees it who is held there by these places, outermost first. */
export const seenFrom = (place: Place, ...holders: Place[]): Place => inside(covering(inside(...holders), {}), place)
