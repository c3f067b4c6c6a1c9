/*
 * Shows the name and picture of the copy that follows the open one, with a countdown to it.
 * updateAll hands itself to the countdown as callback, so name, picture and countdown are all set
 * anew when that runs.
 */
import type { Label, Node } from '#engine'
import { TplType } from '#game/base/tpl/TplType'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import { TimerTool } from '#game/base/util/TimerTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import { countToNext } from './rotation'

/** Which copy opens next, and when. */
export class TrialNextTipView extends UIView {
  name1!: Label
  icon!: NativeImg
  time!: Label
  btnYes!: Node

  override onOpen(): void {
    this.updateAll()
  }

  private updateAll(): void {
    // Copy 1 stands in when the open copy has no row or its row names no successor.
    const { nextId = 1 } = Game.tpl.getInfo(TplType.TrialAllCopy, Game.data.wildTrialData.openCopy) ?? {}
    this.name1.string = LangTool.getStr(Game.tpl.getInfo(TplType.TrialAllCopy, nextId)?.name ?? '')
    this.icon.url = `img/wild/trial/atlas/camp${nextId}`
    countToNext(this, this.time, '后开启', () => this.updateAll())
  }

  override onClose(): void {
    // Timers held for this view must end with it, or the countdown would go on writing to a closed
    // window.
    TimerTool.clearAll(this)
  }

  override getActions(): ClickActions {
    return [[this.btnYes, () => this.emitClose()]]
  }
}
