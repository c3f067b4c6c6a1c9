/*
 * Sets up the donation window and opens it only if `checkMember` agrees; `toast` is passed on, and
 * is true unless the caller says otherwise.
 */
import { UIShowType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import { Game } from '#game/Game'
import type { GuildBuildView } from './GuildBuildView'

export class GuildBuildMan extends SingleUIMan<GuildBuildView> {
  override initUIInfo(): void {
    this.uiInfo = { prefab: 'guild/GuildBuild', zIndex: UIZindex.Z1, showType: UIShowType.BgBlack }
  }

  override checkOpen(_param?: unknown, toast = true): boolean {
    return Game.play.guild.checkMember(toast)
  }
}
