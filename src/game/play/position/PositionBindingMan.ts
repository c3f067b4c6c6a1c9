import { UIExclude, UIShowType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { PositionBindingView } from './bindings/PositionBindingView'

/** Opens with the ids of the bindings that a team has. */
export class PositionBindingMan extends SingleUIMan<PositionBindingView> {
  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'position/PositionBinding',
      zIndex: UIZindex.Z2,
      showType: UIShowType.BgBlack,
      exclude: UIExclude.E00,
    }
  }
}
