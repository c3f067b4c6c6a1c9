/*
 * Frames the tournament's tabs: each opening asks the server for the tournament's data afresh and
 * then selects the wanted tab.
 */
import type { Node } from '#engine'
import { MsgSrvClassic } from '#game/base/msg/MsgDef'
import type { Tab } from '#game/base/ui/comp/Tab'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import { Game } from '#game/Game'

const HELP = 170021

/** The elite tournament. */
export class ClassicView extends UIView<number | null> {
  tab!: Tab
  btnHelp!: Node
  btnClose!: Node

  override getActions(): ClickActions {
    return [
      [this.btnHelp, event => Game.play.notice.showTip({ text: HELP, event })],
      [this.btnClose, () => this.emitClose()],
    ]
  }

  /** `page`: the number of its tab. */
  override onOpen(page: number | null): void {
    Game.msg.sendSrv(MsgSrvClassic.ClassicDataReq)
    // A null page leads to the first tab, numbered 0.
    this.tab.selectAnew(page ?? 0)
  }
}
