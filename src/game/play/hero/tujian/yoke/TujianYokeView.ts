/*
 * Backs the bond window. Opening selects a tab and asks the server for the bond records.
 */
import type { Node } from '#engine'
import { MsgSrvHero } from '#game/base/msg/MsgDef'
import type { Tab } from '#game/base/ui/comp/Tab'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import { Game } from '#game/Game'

export class TujianYokeView extends UIView<{ type?: number } | null> {
  tab!: Tab
  btnBack!: Node

  override getActions(): ClickActions {
    return [[this.btnBack, () => this.emitClose()]]
  }

  override onOpen(args: { type?: number } | null): void {
    // Null args or a missing type fall back to tab 0.
    this.tab.selectAnew(args?.type ?? 0)
    Game.msg.sendSrv(MsgSrvHero.TujianYokeReq)
  }
}
