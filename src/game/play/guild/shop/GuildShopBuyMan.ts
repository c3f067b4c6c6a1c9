/*
 * Sets up the purchase dialog of the guild's shops and opens it for members only. GuildShopMan
 * calls the same check itself before it looks for goods to offer.
 */
import { UIShowType, UITweenType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import { Game } from '#game/Game'
import type { GuildShopBuyView } from './GuildShopBuyView'

export class GuildShopBuyMan extends SingleUIMan<GuildShopBuyView> {
  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'guild/GuildShopBuy',
      zIndex: UIZindex.Z2,
      showType: UIShowType.BgBlack,
      tweenType: UITweenType.Scale,
    }
  }

  override checkOpen(_param?: unknown, toast = true): boolean {
    return Game.play.guild.checkMember(toast)
  }
}
