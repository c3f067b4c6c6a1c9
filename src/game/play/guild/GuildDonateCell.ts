/*
 * Shows one way to donate, with its gain, reward and cost, and sends the donation to the server.
 * `donationsLeft` serves both this cell and the window's counter, so the two agree.
 */
import { type Label, type Node, TouchType } from '#engine'
import { MsgSrvGuild } from '#game/base/msg/MsgDef'
import type { TplRow } from '#game/base/tpl/rows'
import type { TplType } from '#game/base/tpl/TplType'
import { ListCell } from '#game/base/ui/comp/ListCell'
import type { CostCell } from '#game/base/util/cell/CostCell'
import { GridTool } from '#game/base/util/grid/GridTool'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { UITool } from '#game/base/util/tool/UITool'
import { Game } from '#game/Game'

/** A global parameter: donations a day. */
const A_DAY = 10002

/** Donations that the player can still make today. */
export const donationsLeft = (): number =>
  Number(Game.tpl.getGlobal(A_DAY)) - (Game.data.guild.myGuildData.donate?.donateTimes ?? 0)

/** One way to help the guild along. */
export class GuildDonateCell extends ListCell<TplRow<typeof TplType.GuildDonate>> {
  labName!: Label
  labGain!: Label
  ctn!: Node
  cost!: CostCell
  btnDonate!: Node

  onLoad(): void {
    // Only the row's id is sent, not its cost or reward.
    this.btnDonate.on(TouchType.End, () => Game.msg.sendSrv(MsgSrvGuild.DoDonateReq, { tid: this.data.id }))
  }

  override updateData(): void {
    const { name, cost, rwd, exp } = this.data
    this.labName.string = LangTool.getStr(name)
    this.labGain.string = `协会经验 +${exp}`
    GridTool.addItemGrid(ItemTool.toData(String(rwd)), this.ctn)
    this.cost.data = String(cost)
    const left = donationsLeft()
    // With none left the cost disappears and the button turns grey.
    this.cost.node.active = left > 0
    UITool.setNodeGray(this.btnDonate, left <= 0)
  }
}
