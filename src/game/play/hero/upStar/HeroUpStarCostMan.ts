import { UIShowType, UITweenType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { HeroUpStarCostView } from './HeroUpStarCostView'

/** Where the player picks heroes and props that pay for something. */
export class HeroUpStarCostMan extends SingleUIMan<HeroUpStarCostView> {
  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'hero/HeroUpStarCost',
      zIndex: UIZindex.Z2,
      showType: UIShowType.BgBlack,
      tweenType: UITweenType.Scale,
    }
  }
}
