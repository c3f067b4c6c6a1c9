/*
 * Runs the reveal of a call and holds the buttons back until it is over. `onOpen` takes the
 * entries and the caller's callbacks, `reveal` hands the entries to `layAni`, and its finish
 * brings the buttons in. From there either `leave` or the again button tells the caller how the
 * player went on. An empty result skips the reveal and closes at once.
 */
import { type Label, type Node, stopTweens, tween } from '#engine'
import { MsgSrvHeroCall } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import { StrTool } from '#game/base/util/tool/StrTool'
import { Game } from '#game/Game'
import { ChatContentTool } from '../../chat/ChatContentTool'
import type { HCHeroCallAniView } from '../CallAni/HCHeroCallAniView'
import type { HCCallResultBtnInfo } from '../callBtn/HCCallResultBtnInfo'
import type { Summoned } from '../messages'
import type { HCCallResultShare } from './share/HCCallResultShare'

interface Callbacks {
  /** Nobody came. */
  onNull: () => void
  onConfirm: () => void
  /** Before the next call is tried. */
  onAgain: () => void
}

export type CallResultParam = { result: readonly Summoned[] } & Partial<Callbacks>

/** Plays the reveal, then offers to call once more, to share, or to leave. */
export class HCCallResultView extends UIView<CallResultParam> {
  btnAgain!: HCCallResultBtnInfo
  labAgain!: Label
  btnConfirm!: Node
  layAni!: HCHeroCallAniView
  bg!: Node
  btnShare!: HCCallResultShare
  private callbacks: Partial<Callbacks> = {}

  override getHandlers(): MsgHandlers {
    return { [MsgSrvHeroCall.BaseDataRec]: () => this.btnAgain.show() }
  }

  override getActions(): ClickActions {
    return [[this.btnConfirm, () => this.leave()]]
  }

  override onInit(): void {
    // Wired once, but the callback is looked up at the press, so the button uses what the latest
    // opening put into `callbacks`.
    this.btnAgain.beforeCall = () => this.callbacks.onAgain?.()
  }

  override onOpen({ result, ...callbacks }: CallResultParam): void {
    Object.assign(this.callbacks, callbacks)
    this.bg.active = false
    this.labAgain.string = `再来${StrTool.getChineseNum(result.length)}次`
    this.btnAgain.show()
    if (result.length) this.reveal(result)
    else {
      this.callbacks.onNull?.()
      this.emitClose()
    }
    Game.msg.sendSrv(MsgSrvHeroCall.BaseDataReq)
  }

  private reveal(data: readonly Summoned[]): void {
    this.setAniing(true)
    this.btnShare.onChoose = channel => ChatContentTool.shareHeroCallTen(channel, data)
    this.layAni.init({
      data,
      // The ground was hidden in `onOpen` and returns as soon as the video ends, while the buttons
      // still wait for `onFinish`.
      onVideoEnd: () => {
        this.bg.active = true
      },
      onFinish: () => this.setAniing(false),
    })
  }

  /** The buttons come when everybody has been seen. */
  private setAniing(aniing: boolean): void {
    for (const node of [this.btnAgain.node, this.btnConfirm, this.btnShare.node]) {
      node.active = !aniing
      node.opacity = 0
      // A fade from an earlier call may still run and would compete with the new one for the
      // opacity.
      stopTweens(node)
      tween(node).to(0.25, { opacity: 255 }).start()
    }
  }

  leave(): void {
    // The device's button comes here at any moment through `HCCallResultMan.back`; an inactive
    // confirm button means that the reveal still runs.
    if (!this.btnConfirm.active) return
    this.callbacks.onConfirm?.()
    this.emitClose()
  }
}
