/*
 * Sets up the red packet window and ties its opening to the guild's member check; the toast flag
 * is handed on, so a caller can ask without a message.
 */
import { UIShowType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import { Game } from '#game/Game'
import type { GuildEnvelopeView } from './GuildEnvelopeView'

/** Red packets: to give, and to take. */
export class GuildEnvelopeMan extends SingleUIMan<GuildEnvelopeView> {
  override initUIInfo(): void {
    this.uiInfo = { prefab: 'guild/envelope/GuildEnvelope', zIndex: UIZindex.Z2, showType: UIShowType.BgBlack }
  }

  override checkOpen(_param?: unknown, toast = true): boolean {
    return Game.play.guild.checkMember(toast)
  }
}
