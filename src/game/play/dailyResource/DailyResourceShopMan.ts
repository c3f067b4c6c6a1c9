/*
 * Describes the exchange shop's window to the window system: its prefab, its layer and how it is
 * shown. The pack view's shop button opens it.
 */
import { UIShowType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { DailyResourceShopView } from './DailyResourceShopView'

/** Takes the score of the supply packs. */
export class DailyResourceShopMan extends SingleUIMan<DailyResourceShopView> {
  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'dailyResource/DailyResourceShop',
      zIndex: UIZindex.Z2,
      showType: UIShowType.BgBlack,
    }
  }
}
