/*
 * Turns opening into a question to the server: `open` sends the guild's id, and the answer opens
 * the window with the data received.
 */
import { MsgSrvGuild } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { UIShowType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { GuildDetailView, ShownGuild } from './GuildDetailView'

/** Another guild; opens once the server has told about it. */
export class GuildDetailMan extends SingleUIMan<GuildDetailView> {
  override initUIInfo(): void {
    this.uiInfo = { prefab: 'guild/GuildDetail', zIndex: UIZindex.Z2, showType: UIShowType.BgBlack }
  }

  override getHandlers(): MsgHandlers {
    // Must be `super.open`: the override below would find no `guildId` in the answer and show
    // nothing.
    return { [MsgSrvGuild.OneGuildDetailRes]: body => super.open(body) }
  }

  override open(param: { guildId: string } | ShownGuild | null = null): void {
    if (param && 'guildId' in param) this.sendSrv(MsgSrvGuild.OneGuildDetailReq, param)
  }
}
