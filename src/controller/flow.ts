// Which screen follows which, and where its buttons lead.
import type { Clip } from '../stage/clip.ts'
import { ease } from '../stage/tween.ts'
import { effects, music } from '../story.ts'
import type { Game } from './game.ts'
import { Level } from './level.ts'
import { Menu } from './menu.ts'
import { links } from './offers.ts'
import type { Pointer } from './page.ts'
import { Welcome } from './welcome.ts'

type Buttons = Record<string, () => void>

export class Flow {
  /** Of the screen that is shown. */
  private menu?: Menu
  /** Of the panel that lies over a level when it has ended. */
  private panel?: Menu
  private welcome?: Welcome

  constructor(private readonly game: Game) {}

  press(pointer: Pointer): void {
    if (this.panel) {
      // It answers at once, the others when the finger lifts.
      this.panel.press(pointer)
      this.panel.release(pointer)
    } else {
      this.menu?.press(pointer)
      this.game.level?.press(pointer)
    }
  }
  release(pointer: Pointer): void {
    if (!this.panel) this.menu?.release(pointer)
  }

  createWelcome(): void {
    const { game } = this
    game.resetScore()
    game.currentLevel = 1
    const screen = this.open('Welcome', {
      BtnPlay: () => this.click('BtnPlay', () => this.createLevelInstruction()),
      BtnSetting: () => this.click('BtnSetting') && this.welcome?.settings(),
      BtnCredit: () => this.click('BtnCredit', () => this.createCreditScreen()),
      BtnInstruction: () => this.click('BtnInstruction', () => this.createInstruction()),
      BtnSound: () => this.menu?.push('BtnSound', () => this.toggleSound()),
      aside: () => this.welcome?.settings(false),
    })
    this.welcome = new Welcome(game.stage.tweens, screen)
    this.welcome.sound(game.loudness.isSound)
    game.offers.loadAd('rewardvideo', false)
  }
  private toggleSound(): void {
    const { loudness } = this.game
    loudness.soundSwitched()
    this.welcome?.sound(loudness.isSound)
  }

  private createInstruction(): void {
    this.open('Instruction', { BtnBack: () => this.click('BtnBack', () => this.createWelcome()) })
  }
  private createCreditScreen(): void {
    this.open('CreditScreen', { BtnBack: () => this.click('BtnBack', () => this.createWelcome()) })
  }
  createLevelInstruction(): void {
    const { game } = this
    game.sounds.stop(...music)
    this.open('Tutorial', { BtnStart: () => this.click('BtnStart', () => this.startGame()) }, (page) => {
      page.goto(game.currentLevel - 1)
    })
    this.startMusic()
  }
  private startMusic(): void {
    const [handle, sound] = this.game.plan.music
    this.game.sounds.loop(handle, sound).volume = 0.3
  }

  startGame(): void {
    const { game } = this
    this.open(game.plan.scene, {}, (scene) => {
      game.currentStep = scene
      game.level = new Level(game, game.plan, scene)
    })
    game.level?.do(game.plan.begin)
    // Nobody is there: it waits for its player.
    if (!game.loudness.active) game.callPause()
  }

  /** The level is over: its last picture stays, and a panel comes down. */
  ShowLevelUp(): void {
    const { game } = this
    const { stage } = game
    game.sounds.stop('laughSND', 'fireSND')
    const clip = stage.root.add(stage.make('Levelup'))
    clip.begin()
    this.panel = new Menu(stage, clip, {
      'mc.BtnHome': () => this.click('mc.BtnHome', () => this.home()),
      'mc.BtnReplay': () => this.click('mc.BtnReplay', () => this.replay()) && this.freeze(),
      'mc.BtnNext': () => {
        if (clip.find('mc.lockMC')?.label === 'lock') game.offers.playAd('rewardvideo', 'levelup')
        else this.click('mc.BtnNext', () => this.gameOver())
      },
    })
    const [board, veil] = [clip.find('mc'), clip.find('alphaPatch')]
    if (board) stage.tweens.to(board, 'y', 0, 1000, ease.backOut)
    if (veil) stage.tweens.to(veil, 'alpha', 0.5, 500, ease.backOut)
  }
  removeLevelUp(): void {
    if (this.panel) this.game.stage.root.remove(this.panel.screen)
    this.panel = undefined
  }
  levelupLockUnlock(): void {
    this.panel?.screen.find('mc.lockMC')?.goto('unlock')
  }
  private gameOver(): void {
    const { game } = this
    game.levelup = false
    game.currentLevel++
    if (game.currentLevel <= game.plans.length) this.createLevelInstruction()
    else this.createWinScreen()
  }
  /** Nothing of the old level may reach into the new one. */
  private freeze(): void {
    this.game.level?.freeze()
    this.game.sounds.stop(...music, ...effects)
  }
  private replay(): void {
    this.game.resetScore()
    this.startGame()
    this.startMusic()
  }
  private home(): void {
    this.playWelcome()
    this.createWelcome()
  }
  private playWelcome(): void {
    this.game.sounds.stop(...music)
    this.game.sounds.loop('welcomeMSC', 'WelcomeSound')
  }

  createWinScreen(): void {
    const { game } = this
    const { tweens } = game.stage
    game.sounds.stop(...music)
    game.sounds.loop('winMSC', 'WinSound')
    let ready = false
    const screen = this.open('YouWin', {
      BtnPlayAgain: () => {
        if (!ready) return
        game.offers.playAd('interstitial', 'welcome')
        this.home()
      },
    })
    const button = screen.find('BtnPlayAgain')
    if (!button) return
    // It waits aside, then slides in.
    button.x = 1000
    tweens.to(button, 'x', 1000, 1500, ease.steady, () =>
      tweens.to(button, 'x', 735, 300, ease.backOut, () => void (ready = true)),
    )
  }

  /** A screen takes the place of everything that was there. */
  private open(symbol: string, buttons: Buttons, before?: (screen: Clip) => void): Clip {
    const { game } = this
    const { stage, offers } = game
    this.removeStep()
    this.welcome = undefined
    this.removeLevelUp()
    if (this.menu) stage.root.remove(this.menu.screen)
    const screen = stage.root.add(stage.make(symbol))
    before?.(screen)
    screen.begin()
    const leads = links.map((link) => [link, () => offers.allBtnLinks(link)] as const)
    this.menu = new Menu(stage, screen, { ...buttons, ...Object.fromEntries(leads) })
    game.currentScreen = screen
    offers.allBtnName()
    offers.toogleFullScreenBtn()
    game.loudness.screenBuilt()
    return screen
  }
  /** The level ends with all its sounds. */
  removeStep(): void {
    const { game } = this
    if (!game.level) return
    game.level = game.currentStep = undefined
    game.nextAction = ''
    game.sounds.stop(...effects)
  }
  private click(name: string, then?: () => void): boolean {
    const accepted = !!(this.panel ?? this.menu)?.push(name, then)
    if (accepted) this.game.play('ClickSound')
    return accepted
  }
}
