/*
 * Sets up the window in which a piece of furniture is strengthened, and hands a piece's new level
 * on to the view once HeroRoomMan has received it from the server.
 */
import type { FurnitureGrowth } from '#game/base/data/heroRoom/records'
import { UIShowType, UITweenType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { FurStrengthenView } from './FurStrengthenView'

export class FurStrengthenMan extends SingleUIMan<FurStrengthenView> {
  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'heroRoom/FurStreng',
      zIndex: UIZindex.Z2,
      showType: UIShowType.BgBlack,
      tweenType: UITweenType.Scale,
    }
  }

  /** A piece has a new level. */
  risen(growth: FurnitureGrowth): void {
    // Without an open view the news is simply dropped.
    this.openView?.risen(growth)
  }
}
