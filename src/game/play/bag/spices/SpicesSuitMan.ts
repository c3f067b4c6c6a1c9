/*
 * Describes the window that lists the suits: prefab, layer and dark ground. The hero is handed
 * over on opening.
 */
import { UIShowType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { SpicesSuitView } from './SpicesSuitView'

export class SpicesSuitMan extends SingleUIMan<SpicesSuitView> {
  override initUIInfo(): void {
    this.uiInfo = { prefab: 'bag/spices/SpicesSuit', zIndex: UIZindex.Z2, showType: UIShowType.BgBlack }
  }
}
