// For tests: checks that everything that a level's plan names exists.
import type { Plan, Step } from '../src/levels/plan.ts'
import { HeadlessGame } from './headless-game.ts'

/** Names, states and wishes in the plan that the scene doesn't have. */
export function missingFrom(plan: Plan): string[] {
  const { game } = new HeadlessGame({ plans: [plan] })
  game.flow.startGame()
  const missing = new Set<string>()
  const scene = game.currentStep!
  const find = (path: string) => {
    const thing = path.startsWith('currentBaby') ? game.currentBaby : scene.find(path)
    if (!thing) missing.add(path)
    return thing
  }
  const ask = (path: string, state: string | number) => {
    const thing = find(path)
    if (thing && !(typeof state === 'string' ? state in thing.labels : state < thing.frames)) missing.add(`${path} ${state}`)
  }
  // The steps only look things up, and change nothing.
  Object.assign(game, {
    find,
    ask,
    showHint: (wish: string) => ask('hint.hint', wish),
    showPHint: (wish: string) => ask('phint.hint', wish),
  })

  const { begin, ready, rounds = [], cues = [], tasks } = plan
  const steps: (Step[] | undefined)[] = [
    begin,
    ready,
    ...rounds.map(({ so }) => so),
    ...cues.flatMap(({ meanwhile, so }) => [meanwhile, so]),
    ...tasks.flatMap(({ asked, taken, so }) => [asked, taken, so]),
  ]
  for (const step of steps.flat()) step?.act(game)
  for (const { wish, when, hand, tap, carry, from, to } of tasks) {
    for (const path of [tap, carry, from, to].flat()) if (path) find(path)
    if (wish) ask(`${{ baby: 'hint', others: 'phint', start: 'oehint' }[wish.who]}.hint`, wish.wish)
    if (when) ask(...when)
    for (const what of [hand ?? []].flat()) ask('hand', what)
  }
  for (const { who, wish } of rounds.flatMap(({ wishes }) => wishes)) {
    if (!tasks.some((task) => task.wish?.who === who && task.wish.wish === wish)) missing.add(`a task for ${wish}`)
  }
  return [...missing]
}
