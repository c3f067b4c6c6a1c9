import { UIExclude, UIShowType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { SpicesReturnView } from './SpicesReturnView'

/** Shows what comes back of a meal that was too large. */
export class SpicesReturnMan extends SingleUIMan<SpicesReturnView> {
  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'bag/spices/SpicesReturn',
      zIndex: UIZindex.Z2,
      exclude: UIExclude.E01,
      showType: UIShowType.BgBlack,
    }
  }
}
