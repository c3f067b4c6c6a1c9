/*
 * Describes the wash window to the UI framework: its prefab, its layer, its exclusion setting and
 * a black backdrop, set in uiInfo.
 */
import { UIExclude, UIShowType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { SpicesWashsView } from './SpicesWashsView'

/** Washes a spice for other random attributes. */
export class SpicesWashsMan extends SingleUIMan<SpicesWashsView> {
  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'bag/spices/SpicesWashs',
      zIndex: UIZindex.Z2,
      exclude: UIExclude.E01,
      showType: UIShowType.BgBlack,
    }
  }
}
