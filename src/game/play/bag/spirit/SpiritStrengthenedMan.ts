/*
 * Describes the strengthening window for the UI manager: which prefab it loads, its layer, its
 * black background and a destroy delay of 0.
 */
import { UIShowType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { SpiritStrengthenedView } from './SpiritStrengthenedView'

/** A spirit takes in copies of itself. */
export class SpiritStrengthenedMan extends SingleUIMan<SpiritStrengthenedView> {
  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'bag/spirit/SpiritStrengthened',
      zIndex: UIZindex.Z2,
      showType: UIShowType.BgBlack,
      destroyDelay: 0,
    }
  }
}
