/*
 * Shows one guild in the list of those to join, with its flag, size, declaration and level needed,
 * and sends the player's request. The player's own applications decide which button is seen.
 */
import { type Label, type Node, TouchType } from '#engine'
import type { GuildBasic } from '#game/base/data/guild/records'
import { MsgSrvGuild } from '#game/base/msg/MsgDef'
import { riseIn } from '#game/base/ui/comp/entrance'
import { ListCell } from '#game/base/ui/comp/ListCell'
import { Game } from '#game/Game'
import type { GuildFlagCell } from './GuildFlagCell'

/** A guild that the player might join. */
export class GuildCell extends ListCell<GuildBasic> {
  flag!: GuildFlagCell
  labName!: Label
  labMembers!: Label
  labDeclaration!: Label
  labNeeds!: Label
  btnJoin!: Node
  btnApply!: Node
  /** The player asked already. */
  waiting!: Node

  onLoad(): void {
    // Both buttons send the same request; they differ only in when they show.
    const join = () => Game.msg.sendSrv(MsgSrvGuild.MyJoinApplyReq, { guildId: this.data.uid })
    this.btnJoin.on(TouchType.End, join)
    this.btnApply.on(TouchType.End, join)
  }

  override updateData(): void {
    const { uid, guildName, guildBanner, level, memberNum, memberLimit, declaration, join } = this.data
    // A new object, so the level isn't written into the guild's banner.
    this.flag.data = { ...guildBanner, level }
    this.labName.string = guildName
    this.labMembers.string = `${memberNum}/${memberLimit}人`
    this.labDeclaration.string = declaration
    this.labNeeds.string = join.level > 0 ? `${join.level}级可进` : ''
    // No application record counts as not asked.
    const asked = !!Game.data.guild.myGuildData.apply?.list.some(({ guildIdHex }) => guildIdHex === uid)
    // Exactly one of the three shows: `waiting` after asking, else `btnJoin` for a guild with free
    // entry, or `btnApply` for one without.
    this.waiting.active = asked
    this.btnJoin.active = !asked && join.free
    this.btnApply.active = !asked && !join.free
  }

  override appear(delay: number): void {
    riseIn(this, delay, -100)
  }
}
