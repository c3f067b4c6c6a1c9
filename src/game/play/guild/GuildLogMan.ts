/*
 * Sets up the guild log's window and opens it only if `checkMember` agrees, with `toast` passed on
 * to it.
 */
import { UIShowType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import { Game } from '#game/Game'
import type { GuildLogView } from './GuildLogView'

export class GuildLogMan extends SingleUIMan<GuildLogView> {
  override initUIInfo(): void {
    this.uiInfo = { prefab: 'guild/GuildLog', zIndex: UIZindex.Z2, showType: UIShowType.BgBlack }
  }

  override checkOpen(_param?: unknown, toast = true): boolean {
    return Game.play.guild.checkMember(toast)
  }
}
