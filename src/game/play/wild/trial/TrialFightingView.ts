/*
 * Shows how many waves of a run are left, announces each new wave with a short animation, and has
 * buttons to quit or to list the chosen buffs. It can be opened again and again during a run, and
 * keeps the last run in `data`. The server's wave updates play the announcement. The end of the
 * run or the closing of a trial battle closes the overlay, which takes the buff list with it.
 */
import { type Label, type Node, stopTweens, tween } from '#engine'
import { WildTrialType } from '#game/base/data/wild/WildTrialData'
import { MsgCliBattle, MsgCliWild, MsgSrvWild } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import type { TrialRun } from './messages'
import { isTrial } from './run'
import { TrialKillingBuffMan } from './TrialKillingBuffMan'
import { TRIAL_NAME } from './TrialOneView'

export interface FightingArgs {
  data: TrialRun
  /** The wave that is about to begin. */
  level?: number
}

/** Lies over all fights of a run: how many are left, what helps, and the way out. */
export class TrialFightingView extends UIView<FightingArgs | null> {
  wava!: Node
  remaining!: Label
  all!: Label
  tip!: Node
  /** The digits of a wave's number. */
  digits!: NativeImg[]
  btnQuit!: Node
  btnBuff!: Node
  /**
   * The run shown last, null until the first opening with arguments. onOpen compares against it
   * and the buff button reads the chosen ids from it.
   */
  private data: TrialRun | null = null

  override getHandlers(): MsgHandlers {
    return {
      [MsgCliWild.TrialOver]: () => this.emitClose(),
      [MsgCliWild.TrialLevelUpdate]: wave => {
        if (this.opened) this.updateTip(wave)
      },
      // Battles of other features also send this message, so the id is checked before closing.
      [MsgCliBattle.OnBattleClose]: ({ funcId }) => {
        if (isTrial(funcId)) this.emitClose()
      },
    }
  }

  override onInit(): void {
    this.wava.active = this.tip.active = false
  }

  override onOpen(args: FightingArgs | null): void {
    // Opening without arguments leaves counts and announcement as they are.
    if (!args) return
    // Runs are compared by reference, so a run object changed in place would not refresh the
    // counts; a new object is needed.
    if (args.data !== this.data) {
      this.data = args.data
      this.updateWavaNum(args.data)
    }
    // Without a level, or with level 0, no wave is announced.
    if (args.level) this.updateTip(args.level)
  }

  override onClose(): void {
    TrialKillingBuffMan.getIns().close()
  }

  private get alone(): boolean {
    return Game.data.wildTrialData.challengeType === WildTrialType.One
  }

  private updateWavaNum({ levelPass }: TrialRun): void {
    const { wildTrialData } = Game.data
    const { length } = wildTrialData.getWaves(wildTrialData.challengeType)
    this.wava.active = true
    // The wave at hand is not counted as remaining: of 10 waves with 3 passed, 10 - 3 - 1 = 6 are
    // left.
    this.remaining.string = String(length - levelPass - 1)
    this.all.string = String(length)
  }

  private updateTip(wave: number): void {
    const text = String(wave)
    // One image stands for one digit. Wave 12 on three images shows 1 and 2 and hides the third;
    // digits beyond the last image are not drawn.
    for (const [index, image] of this.digits.entries()) {
      image.node.active = index < text.length
      if (image.node.active) image.url = `img/wild/trial/atlas/${text[index]}`
    }
    const { tip } = this
    // An animation still running from the wave before would otherwise go on changing the scale and
    // hide the new announcement too early.
    stopTweens(tip)
    tip.active = true
    tip.scale = 0
    // Grows to three times its size, settles at normal size, waits a second and hides, 1.5 seconds
    // in all.
    tween(tip).to(0.3, { scale: 3 }).to(0.2, { scale: 1 }).delay(1).set({ active: false }).start()
  }

  override getActions(): ClickActions {
    return [
      [this.btnQuit, () => this.askQuit()],
      [this.btnBuff, () => TrialKillingBuffMan.getIns().open(this.data?.allChoseIds ?? [])],
    ]
  }

  private askQuit(): void {
    Game.play.notice.showMsgBox({
      text: '退出够本次战斗判定失败，将结束本次挑战并结束战斗，是否确认退出？',
      notAgain: `退出${LangTool.getStr(TRIAL_NAME)}`,
      // Nothing is sent until the player confirms. The overlay then closes at once, without
      // waiting for a reply.
      yesCallback: () => {
        Game.msg.sendSrv(this.alone ? MsgSrvWild.TrialOneExitReq : MsgSrvWild.TrialAllExitReq)
        this.emitClose()
      },
    })
  }
}
