/*
 * Describes the window for feeding a spice: its prefab, layer, exclusion and dark ground. The
 * spice itself is handed over on opening.
 */
import { UIExclude, UIShowType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { SpicesStrengthenView } from './SpicesStrengthenView'

/** Feeds a spice. */
export class SpicesStrengthenMan extends SingleUIMan<SpicesStrengthenView> {
  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'bag/spices/SpicesStrengthen',
      zIndex: UIZindex.Z2,
      exclude: UIExclude.E01,
      showType: UIShowType.BgBlack,
    }
  }
}
