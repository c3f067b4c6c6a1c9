/*
 * Shows the guild's log as text with the time passed since each entry. The view reads the stored
 * log at opening and again whenever guild data changes; each cell turns one entry into its two
 * labels.
 */
import type { Label, Node } from '#engine'
import type { GuildLogEntry } from '#game/base/data/guild/records'
import { MsgCliGuild } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import type { List } from '#game/base/ui/comp/List'
import { ListCell } from '#game/base/ui/comp/ListCell'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import { TimeTool } from '#game/base/util/tool/TimeTool'
import { Game } from '#game/Game'
import { GuildTool } from './GuildTool'

/** What happened in the guild lately, the latest first. */
export class GuildLogView extends UIView {
  list!: List<GuildLogEntry>
  btnClose!: Node

  override getHandlers(): MsgHandlers {
    const refresh = () => this.refresh()
    return { [MsgCliGuild.UpdateGuildData]: refresh, [MsgCliGuild.UpdateBasic]: refresh }
  }

  override getActions(): ClickActions {
    return [[this.btnClose, () => this.emitClose()]]
  }

  override onOpen(): void {
    this.refresh()
  }

  private refresh(): void {
    // `toReversed` copies: entries 1, 2, 3 show as 3, 2, 1 and the stored log keeps its order.
    // Reversing in place would turn it round at every refresh.
    this.list.datas = Game.data.guild.log.toReversed()
  }
}

export class GuildLogCell extends ListCell<GuildLogEntry> {
  labText!: Label
  labTime!: Label

  override updateData(): void {
    this.labText.string = GuildTool.getLogStr(this.data)
    // Worked out when the cell is filled, so the text doesn't advance by itself.
    this.labTime.string = TimeTool.getPassTimeDesc(this.data.time)
  }
}
