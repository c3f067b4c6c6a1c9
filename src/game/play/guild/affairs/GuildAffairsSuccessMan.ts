/*
 * Registers the window shown after a level-up, which GuildMan opens once the level-up answer has
 * been passed to the player's data.
 */
import { UIShowType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { GuildAffairsSuccessView } from './GuildAffairsSuccessView'

export class GuildAffairsSuccessMan extends SingleUIMan<GuildAffairsSuccessView> {
  override initUIInfo(): void {
    this.uiInfo = { prefab: 'guild/affairs/GuildAffairsSuccess', zIndex: UIZindex.Z2, showType: UIShowType.BgBlack }
  }
}
