/*
 * Asks for a new name and sends it to the server. On opening it works out whether the change is
 * free and shows either a hint or the price. Confirming does not close the window; the server's
 * RenameRec does, so the window stays while no answer has come.
 */
import type { EditBox, Label, Node } from '#engine'
import { MsgSrvDecorate } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import type { CostCell } from '#game/base/util/cell/CostCell'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { Game } from '#game/Game'

/** Global parameters. */
const FREE_RENAMES = 1501
const COST = 1502

export class RenameView extends UIView {
  input!: EditBox
  labTip!: Label
  cost!: CostCell
  btnYes!: Node
  btnNo!: Node

  override getHandlers(): MsgHandlers {
    return {
      [MsgSrvDecorate.RenameRec]: () => {
        if (this.opened) this.emitClose()
      },
    }
  }

  override getActions(): ClickActions {
    return [
      [this.btnYes, () => this.confirm()],
      [this.btnNo, () => this.emitClose()],
    ]
  }

  override onOpen(): void {
    // Missing settings count as 0. With a limit of 1, a stored 0 is free and a stored 1 has to be
    // paid for.
    const free = (Game.data.player.sysSetting?.modifyNameTime ?? 0) < Number(Game.tpl.getGlobal(FREE_RENAMES))
    this.labTip.string = free ? '首次改名免费' : '请输入您的名称'
    this.cost.node.active = !free
    // The price is a string of items, of which the first is shown.
    if (!free) this.cost.data = ItemTool.splitStr2Arr(String(Game.tpl.getGlobal(COST)))[0]!
  }

  private confirm(): void {
    const name = this.input.string
    if (name) Game.msg.sendSrv(MsgSrvDecorate.RenameReq, { name })
    else Game.play.notice.showToast({ text: '请输入名称' })
  }
}
