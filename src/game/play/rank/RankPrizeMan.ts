import { UIShowType, UITweenType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { RankPrizeView } from './RankPrizeView'

/** What everybody gets once somebody has reached a milestone of a rank list. */
export class RankPrizeMan extends SingleUIMan<RankPrizeView> {
  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'rank/RankPrize',
      zIndex: UIZindex.Z2,
      showType: UIShowType.BgBlack,
      tweenType: UITweenType.Scale,
    }
  }
}
