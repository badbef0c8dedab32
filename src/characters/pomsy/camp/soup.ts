// Pomsy eats her soup: three spoonfuls with much slurping and chewing, then the empty bowl goes down beside her.
import type { Clips } from '../../../library/clips.ts'
import { type Changes, type Figure, over, type Pose, type Poses, play } from '../../../library/rig.ts'
import { atLast } from '../../../library/turns.ts'
import { pomsyBowl, pomsyOnMat, seenFrom } from '../../../props/places.ts'
import type { Key, Mask, Script } from '../../../stage/definition.ts'
import { type Looks, looking } from '../expression.ts'
import { bringing, farHand, fingers, inJacket, nearHand, seated } from './figure.ts'
import { at } from './wrapper.ts'

/** When the spoon starts, dips into the soup and comes to her mouth; then she chews from one frame to another. */
const spoonfuls = [
  { starts: 0, dips: 6, mouth: 14, chews: 21, done: 52 },
  { starts: 52, dips: 58, mouth: 65, chews: 71, done: 103 },
  { starts: 103, dips: 109, mouth: 116, chews: 122, done: 150 },
]
const [down, stands, end] = [150, 157, 174]

const onGround = seenFrom(pomsyBowl, pomsyOnMat, at)
const lap = { x: -2, y: 92 }
const scoop = bringing([-23, 23])
const holds = farHand(-30, 100)
const ready: Pose = { ...scoop(-4, 72, 30, 70), ...holds, head: { turn: -1 } }
const dips: Pose = { ...scoop(-6, 92, 0, 40), ...holds, head: { turn: -4, y: 2 }, body: { scale: [1, 0.985] } }
const slurps: Pose = { ...scoop(-3, 44, 40, 140), ...holds, head: { turn: -6, y: 4 } }
const chewing: Pose[] = [
  { ...ready, head: { turn: 3, y: -1 } },
  { ...ready, head: { turn: -1, y: 1 } },
]
/** On her way down with the bowl, and then she beams. */
const bends: Pose = { ...nearHand(6, 112), ...farHand(-36, 112), head: { turn: -8, y: 5 }, body: { turn: -3, scale: [1, 0.98] } }
const beams: Pose = { head: { turn: 4, y: -1 }, body: { scale: [1, 1.02] } }

const poses: Poses = {
  ...Object.assign(
    {},
    ...spoonfuls.map(({ starts, dips: soup, mouth, chews, done }): Poses => {
      const bites = Array.from({ length: Math.floor((done - chews - 8) / 4) }, (_, i) => [chews + 8 + 4 * i, chewing[i % 2]])
      return { [starts]: ready, [soup]: dips, [mouth]: slurps, [chews - 1]: slurps, ...Object.fromEntries(bites) }
    }),
  ),
  [down]: { ...dips, ...scoop(-4, 92, -50, 20) },
  [stands]: bends,
  [stands + 8]: beams,
  [end]: {},
}

/** The spoon fills in the soup and is licked clean; the bowl gets emptier. */
const changes: Changes = { mouth: {}, inHand: {}, inLap: {}, nearHand: { [down + 1]: { frame: 0 } } }
const air = 'M-90-90H90V94H-90z'
const above: Mask = { outline: air, keys: {} }
const looks: Looks = {}
const scripts: Record<number, Script> = {}
spoonfuls.forEach(({ starts, dips, mouth, chews, done }, i) => {
  const lips: Record<number, Key> = { [dips + 3]: { frame: 4 }, [mouth + 1]: { frame: 11 }, [chews]: { frame: 0 } }
  for (let bite = chews + 4; bite + 4 < done; bite += 8) Object.assign(lips, { [bite]: { frame: 6 }, [bite + 4]: { frame: 0 } })
  Object.assign(changes.mouth, lips)
  Object.assign(changes.inHand, { [dips + 1]: { frame: 1 }, [mouth + 1]: { frame: 0 } })
  Object.assign(changes.inLap, { [dips + 1]: { frame: i + 1 } })
  Object.assign(above.keys!, { [starts]: { outline: air, jump: true }, [dips + 2]: { outline: null, jump: true } })
  Object.assign(looks, { [starts]: ['down', 10], [chews]: ['ahead', 3] })
  scripts[chews] = (clip, story) => story.loop('eatSND', 'EatSound', clip)
  scripts[done] = (_, story) => story.stop('eatSND')
})
changes.mouth[down + 2] = { frame: 1 }
changes.mouth[end - 3] = { frame: 0 }

/** Her arms and the spoon go before her face, the bowl before her body. */
function eating(): Figure {
  const figure = looking(inJacket(), looks)
  const things: Figure = {
    nearHand: { ...figure.nearHand, frame: 2 },
    inHand: { show: 'soupbspoon', frame: 0, ...fingers, middle: [9, -9], scale: 1.35, mask: above, on: [0, down] },
    inLap: { show: 'suopbowlcopy2', frame: 0, ...onGround, ...lap, on: [0, down] },
    emptied: {
      show: 'suopbowlcopy',
      frame: 0,
      ...onGround,
      ...lap,
      on: [down + 1, stands],
      keys: { [down + 1]: lap, [stands]: onGround },
    },
  }
  const before = ['emptied', 'nearHand', 'inHand', 'nearForearm', 'leftEye', 'rightEye', 'hair', 'mouth', 'face']
  return over({ ...figure, ...things }, ...before, 'nearUpperArm', 'farHand', 'inLap')
}

export const soup: Clips = {
  baby34sitting_soupdrink: play(eating(), seated, poses, {
    changes,
    scripts: {
      ...scripts,
      [stands]: (_, story) => story.ask('pomsybowl', 0),
      [end]: atLast((_, story) => {
        story.responseTime = 0
        story.currentBaby?.goto('normaljacket')
      }),
    },
  }),
}
