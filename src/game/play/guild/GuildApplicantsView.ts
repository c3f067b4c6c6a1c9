/*
 * Lists the players who ask to join and edits the conditions for joining. Opening copies the
 * stored conditions into the inputs; saving sends them to the server. Messages about the guild or
 * its applicants redraw the list.
 */
import type { EditBox, Node, Toggle } from '#engine'
import type { PlayerBrief } from '#game/base/data/friend/records'
import { MsgCliGuild, MsgSrvGuild } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import type { List } from '#game/base/ui/comp/List'
import { TabPanelView } from '#game/base/ui/comp/TabPanel'
import type { ClickActions } from '#game/base/ui/UIView'
import { Game } from '#game/Game'

/** Those who want to join, and who may. */
export class GuildApplicantsView extends TabPanelView {
  inputLevel!: EditBox
  free!: Toggle
  btnSave!: Node
  btnClear!: Node
  list!: List<PlayerBrief>
  empty!: Node

  override getHandlers(): MsgHandlers {
    // Redraws only the list: the inputs are filled in `onOpen` alone, so a message doesn't
    // overwrite what is being typed.
    const refresh = () => this.refresh()
    return { [MsgCliGuild.UpdateGuildData]: refresh, [MsgCliGuild.UpdateApply]: refresh }
  }

  override getActions(): ClickActions {
    return [
      [this.btnSave, () => this.save()],
      [this.btnClear, () => Game.msg.sendSrv(MsgSrvGuild.GuildClearApplyListReq)],
    ]
  }

  override onOpen(): void {
    // Without guild data the form starts at level 0 with free entry off.
    const { level = 0, free = false } = Game.data.guild.basic?.join ?? {}
    this.inputLevel.string = String(level)
    this.free.isChecked = free
    this.refresh()
    this.list.appearCell(0.03)
  }

  private save(): void {
    // An empty field counts as level 0.
    const level = Number(this.inputLevel.string || 0)
    Game.msg.sendSrv(MsgSrvGuild.SetJoinConditionReq, { join: { level, free: this.free.isChecked } })
  }

  private refresh(): void {
    const { applyList } = Game.data.guild
    this.list.datas = applyList
    this.empty.active = !applyList.length
    this.btnClear.active = applyList.length > 0
  }
}
