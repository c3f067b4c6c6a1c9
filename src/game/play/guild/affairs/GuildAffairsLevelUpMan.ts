/*
 * Registers the window that asks for the next affairs level, on layer Z2, above the Z1 of
 * GuildAffairsMan's own window.
 */
import { UIShowType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { GuildAffairsLevelUpView } from './GuildAffairsLevelUpView'

export class GuildAffairsLevelUpMan extends SingleUIMan<GuildAffairsLevelUpView> {
  override initUIInfo(): void {
    this.uiInfo = { prefab: 'guild/affairs/GuildAffairsLevelUp', zIndex: UIZindex.Z2, showType: UIShowType.BgBlack }
  }
}
