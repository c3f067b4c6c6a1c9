import { UIShowType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { SportsPrizeView } from './SportsPrizeView'

/** What can be won in a competition, and for what. */
export class SportsPrizeMan extends SingleUIMan<SportsPrizeView> {
  override initUIInfo(): void {
    this.uiInfo = { prefab: 'sports/SportsPrize', zIndex: UIZindex.Z2, showType: UIShowType.BgBlack }
  }
}
