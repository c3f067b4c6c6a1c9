import { UIShowType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { HeroUpStarCostFilterView } from './HeroUpStarCostFilterView'

/** Where the player picks one hero, of any camp. */
export class HeroUpStarCostFilterMan extends SingleUIMan<HeroUpStarCostFilterView> {
  override initUIInfo(): void {
    this.uiInfo = { prefab: 'resonateTree/HeroUpStarCostFilter', zIndex: UIZindex.Z2, showType: UIShowType.BgBlack }
  }
}
