// The monkey takes Pomsy's lollipop, gives her a banana, and later honey.
import type { Clips } from '../../animation/clips.ts'
import { beats, inTurn } from '../../animation/frames.ts'
import { forward, over, type Pose, play } from '../../animation/rig.ts'
import { wishes } from '../../animation/scripting.ts'
import { tossed } from '../../animation/toss.ts'
import { fireplace, monkeyOnGround, seenFrom, snatchedCandy } from '../../layout/level-places.ts'
import { bareStick } from '../../props/lollipop.ts'
import { does, joints, spot } from './figure.ts'
import { bowl, bunch, offering, offersBananas, offersHoney, showsCandy, sweet, withBowl, withLollipop } from './holding.ts'

/** Where she holds the lollipop. */
const taken = seenFrom(snatchedCandy, monkeyOnGround, spot)
/** He sneaks up to it and takes it. His hand is drawn hanging while it rests, and upright when it is open. */
const reaches = (hand: number) =>
  does(
    { far: [taken.x + 14, taken.y + 6, hand] },
    { hips: { x: -6, y: 4 }, torso: -12, head: { turn: 6, x: -3 }, nearShoulder: 20, nearGrip: 14, wag: -16 },
  )
const grabs = does(
  { far: sweet(taken.x, taken.y, 120) },
  { hips: { x: -9, y: 3 }, torso: -14, head: { turn: 5, x: -4 }, nearShoulder: 30, nearGrip: -4, wag: -22 },
)

/** The sweet is in his mouth, and his hand around the stick. */
const eats = (pose: Pose = {}): Pose => does({ far: sweet(-30.5, -1.7, 150) }, pose)
const chews = { 8: 0, 14: 4, 19: 0, 24: 4, 29: 0, 34: 4, 39: 0, 44: 4, 54: 0 }
/** With each bite his head moves down to one side, then to the other. */
const bites = inTurn(
  beats(14, 5, 9),
  ...[1, -1].flatMap((side) => [
    eats({ head: { turn: 4 * side, y: 1.8 }, torso: { y: 0.8 }, wag: 7 * side }),
    eats({ head: -1, wag: -3 * side }),
  ]),
)

/** The stick flies into the fire. */
const [off, burns] = [62, 68]
const fire = seenFrom(fireplace, monkeyOnGround, spot)
const stick = tossed(
  bareStick,
  [off, burns],
  { x: -89, y: -5, turn: 200, scale: 0.458 },
  { x: fire.x, y: fire.y - 22, scale: 0.4 },
  24,
)

export const trades: Clips = {
  Monkeycandytake: play(
    withLollipop({ free: 0 }, [7, 10]),
    joints,
    { 0: {}, 4: reaches(130), 5: reaches(-50), 6: reaches(-50), 7: grabs, 10: showsCandy },
    {
      changes: { mouth: { 4: 1 }, farPalm: { 5: 1, 7: 3 } },
      next(_, story) {
        story.stopSound('monkey1SND')
        story.ask('monkey3', 'normalcandy')
      },
    },
  ),

  Monkeybananaoffer: play(
    offering(withLollipop({ mouth: 1 })),
    joints,
    {
      0: showsCandy,
      2: does({ near: bunch(-24.3, 23.9, -50, 20), far: sweet(-75, 10, 150) }, { torso: 3, head: 2, wag: 8 }),
      5: does(
        { near: bunch(-60.6, 2.9, -78, 50), far: sweet(-76, 36, 90) },
        { torso: -9, hips: { x: -4 }, head: 9, nearShoulder: { x: -9, y: -4 }, wag: 4 },
      ),
      9: offersBananas,
    },
    {
      next(_, story) {
        wishes(story, 'h_banana', 'normal')
        story.ask('monkey3', 'normalbanana')
      },
    },
  ),

  /** She has taken a banana, and he takes back the others. */
  Monkeybanana2set: play(
    offering(withLollipop({ mouth: 1, bananas: 2 })),
    joints,
    {
      0: offersBananas,
      3: does(
        { near: bunch(-43.5, 18.2, -40, 40), far: sweet(-78, 26, 110) },
        { torso: -3, head: 6, nearShoulder: { x: -5, y: -4 }, wag: 4 },
      ),
      5: does({ near: bunch(-20.4, 23.8, -34, 20), far: sweet(-75, 4, 150) }, { head: 2, nearShoulder: { x: -2 }, wag: 5 }),
      7: showsCandy,
    },
    { next: (_, story) => story.ask('monkey3', 'normalbanana2') },
  ),

  Monkeycandyeat: play(
    // While he eats, his whole arm is in front of his chest.
    over(
      forward(withLollipop({ mouth: 1, bananas: 2 }, [0, off - 1]), ['farUpperArm'], [5, 59], 70),
      'farForearm',
      'farPalm',
      'lollipop',
    ),
    joints,
    {
      0: showsCandy,
      7: does({ far: sweet(-31, -1, 140) }, { head: -4, torso: { y: -1 }, wag: -6 }),
      9: eats(),
      ...bites,
      58: eats({ wag: -4 }),
      // The lollipop is eaten.
      60: does({ far: sweet(-50, -14, 190) }, { head: -3, torso: 3, wag: -8 }),
      [off - 1]: does({ far: sweet(-72, -16, 165) }, { head: 2 }),
      [off]: does({ far: [-82, 8, -30] }, { head: 7, torso: -3, wag: 8 }),
      65: does({ far: [-78, 16, -24] }, { head: 5, wag: 4 }),
      66: does({ far: [-75, 23, 110] }, { head: 4, wag: 3 }),
      69: {},
    },
    {
      above: [stick],
      changes: { mouth: chews, lollipop: { 49: 1 }, farPalm: { [off]: 1, 66: 0 } },
      next: (_, story) => story.ask('monkey3', 'normalnocandy'),
    },
  ),

  Monkeyhoneyoffer: play(
    withBowl({ bananas: 2 }),
    joints,
    {
      0: {},
      5: does({ far: bowl(-95.2, -4.9) }, { torso: -9, hips: { x: -4, y: 2 }, head: 8, wag: 4 }),
      9: offersHoney,
    },
    {
      next(_, story) {
        wishes(story, 'h_honey1', 'normal')
        story.ask('monkey3', 'normalhoney')
      },
    },
  ),
}
