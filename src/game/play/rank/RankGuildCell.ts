/*
 * Shows one guild from the places behind the podium and opens its details on a touch. The row
 * arrives with its place already counted by RankGuildView, so nothing is numbered here. Both
 * appear methods hand over to the sideways animation of the base cell.
 */
import { type Label, TouchType } from '#engine'
import { ListCell } from '#game/base/ui/comp/ListCell'
import { LangTool } from '#game/base/util/tool/LangTool'
import { GuildDetailMan } from '../guild/GuildDetailMan'
import type { GuildFlagCell } from '../guild/GuildFlagCell'
import type { RankedGuild } from './RankGuildView'

export class RankGuildCell extends ListCell<RankedGuild> {
  labNum!: Label
  flag!: GuildFlagCell
  labName!: Label
  labMember!: Label
  labLv!: Label
  labActive!: Label

  onLoad(): void {
    // The guild is looked up when the touch ends, not when the listener is set, so it fits the row
    // shown at that time.
    this.node.on(TouchType.End, () => GuildDetailMan.getIns().open({ guildId: this.data.rank.uid }))
  }

  override updateData(): void {
    const { index, rank } = this.data
    const { guildName, guildBanner, level, memberNum, memberLimit } = rank.basic
    this.labNum.string = `${index}`
    this.flag.data = guildBanner
    this.labName.string = guildName
    this.labActive.string = `${rank.active}`
    this.labLv.string = LangTool.getStr('{s0}级', [level])
    this.labMember.string = `(${memberNum}/${memberLimit})`
  }

  override appear(delay: number): void {
    this.appearHeng(delay)
  }

  override doAppear(): void {
    this.doAppearHeng()
  }
}
