// In the page: a robot hurries through all screens, while the silence between the pieces of music is measured.
import { seededRandom } from '../../src/engine/random.ts'
import { noAds } from '../../src/game/ad-requests.ts'
import type { Game } from '../../src/game/game.ts'
import { PlaySession } from '../../testing/play-session.ts'
import { touch } from './touch.ts'

declare global {
  // For the tool: the longest silence since the first sound, in milliseconds.
  var heard: { silence?: number; done: boolean }
}
globalThis.heard = { done: false }

/** Begins with the first sound, and reports each silence that is longer than all before. */
const ear = `registerProcessor('ear', class extends AudioWorkletProcessor {
  longest = -1
  process([[sound = []]]) {
    if (sound.some((v) => Math.abs(v) > 0.0003)) this.silent = 0
    else if (this.silent >= 0) this.silent += 128
    if (this.silent > this.longest) this.port.postMessage((1000 * (this.longest = this.silent)) / sampleRate)
    return true
  }
})`
async function listen(speaker: AudioNode): Promise<void> {
  await speaker.context.audioWorklet.addModule(URL.createObjectURL(new Blob([ear], { type: 'text/javascript' })))
  const listener = new AudioWorkletNode(speaker.context, 'ear')
  listener.port.onmessage = ({ data }) => void (heard.silence = data)
  speaker.connect(listener)
}
const connect = AudioNode.prototype.connect as (this: AudioNode, to: AudioNode) => AudioNode
AudioNode.prototype.connect = function (this: AudioNode, to: AudioNode) {
  if (to === this.context.destination) void listen(this)
  return connect.call(this, to)
} as typeof AudioNode.prototype.connect

/** A cheap phone takes so many milliseconds longer to decode a piece of music. */
const longer = 500
const { decodeAudioData } = BaseAudioContext.prototype
BaseAudioContext.prototype.decodeAudioData = async function (file) {
  const opened = await decodeAudioData.call(this, file)
  await new Promise((done) => setTimeout(done, longer))
  return opened
}

addEventListener('pomsy', (event) => {
  const game = (event as CustomEvent<Game>).detail
  const session = new PlaySession(game, seededRandom(1))
  const { tick } = game
  game.tick = () => {
    tick.call(game)
    if (!game.currentScreen || heard.done) return
    game.ads = noAds(game)
    // Levels are skipped.
    game.levelup ||= !!game.currentStep && !game.level?.levelupDone
    const tap = session.next()
    if (tap) touch(game, tap)
    heard.done = session.done
  }
})
