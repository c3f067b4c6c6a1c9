/*
 * Shows one buff the player can pick, with its name and attribute lines, and sends the pick to the
 * server. updateData fills the labels from the template row of the given id. A touch on the change
 * button leads to onChange, which chooses the request by the current challenge type.
 */
import { type Label, type Node, TouchType } from '#engine'
import { WildTrialType } from '#game/base/data/wild/WildTrialData'
import { MsgSrvWild } from '#game/base/msg/MsgDef'
import { TplType } from '#game/base/tpl/TplType'
import { Cell } from '#game/base/ui/comp/Cell'
import { AttrTool } from '#game/base/util/tool/AttrTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'

/** One of the buffs on offer. */
export class TrialBuffChangeCell extends Cell<{ id: number; type: number }> {
  name1!: Label
  atts!: Label[]
  change!: Node

  onLoad(): void {
    this.change.on(TouchType.End, this.onChange, this)
  }

  override updateData(): void {
    const row = Game.tpl.getInfo(TplType.TrialBuffSet, this.data.id)
    this.name1.string = LangTool.getStr(row?.name ?? '')
    const attrs = AttrTool.splitStr2Arr(row?.att)
    // Labels without a matching attribute are hidden: with three labels and two attributes, the
    // third goes inactive.
    for (const [index, label] of this.atts.entries()) {
      const attr = attrs[index]
      label.node.active = !!attr
      if (attr) label.string = `${AttrTool.getTypeStr(attr.type)}:${AttrTool.getValueStr(attr.type, attr.value)}`
    }
  }

  private onChange(): void {
    // The server is told the slot's position, counted from 0, not the buff's id.
    const { type: index } = this.data
    const alone = Game.data.wildTrialData.challengeType === WildTrialType.One
    Game.msg.sendSrv(alone ? MsgSrvWild.TrialOneChangeBuffReq : MsgSrvWild.TrialAllChangeBuffReq, { index })
  }
}
