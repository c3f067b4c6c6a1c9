/*
 * Opens the guild's talent window and passes the server's talent updates on to the guild's own
 * talent data. The window itself is never called from here.
 */
import { MsgSrvGuild } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import { FuncId } from '#game/base/util/def/FuncId'
import { Game } from '#game/Game'
import { GuildTool } from '../GuildTool'
import type { GuildTalentView } from './GuildTalentView'

/** Where members learn what strengthens every hero. */
export class GuildTalentMan extends SingleUIMan<GuildTalentView> {
  override initUIInfo(): void {
    this.uiInfo = { prefab: 'guild/GuildTalent', funcId: FuncId.Guild, zIndex: UIZindex.Z1, bottomBar: false }
  }

  override getHandlers(): MsgHandlers {
    return { [MsgSrvGuild.TalentUpdateResp]: body => Game.data.guild.myGuildData.talent.updateTalentData(body) }
  }

  override checkOpen(param?: unknown, toast = true): boolean {
    if (!super.checkOpen(param, toast)) return false
    // Membership is asked before the guild's function check, so a player without a guild gets the
    // toast below. Every step hands `toast` on, which keeps a silent check silent.
    if (Game.data.guild.hasGuild) return GuildTool.checkFuncOpen(GuildTool.FuncTalent, toast)
    if (toast) Game.play.notice.showToast({ text: '请先加入协会！' })
    return false
  }
}
