/*
 * Registers the affairs window on layer Z1 and ties its opening to the player's guild.
 */
import { UIShowType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import { Game } from '#game/Game'
import type { GuildAffairsView } from './GuildAffairsView'

export class GuildAffairsMan extends SingleUIMan<GuildAffairsView> {
  override initUIInfo(): void {
    this.uiInfo = { prefab: 'guild/affairs/GuildAffairs', zIndex: UIZindex.Z1, showType: UIShowType.BgBlack }
  }

  override checkOpen(_param?: unknown, toast = true): boolean {
    // Replaces the inherited check, so GuildMan's answer alone decides, along with its toast.
    return Game.play.guild.checkMember(toast)
  }
}
