/*
 * Describes the window for choosing a spice: prefab, layer, exclusion and dark ground. Hero and
 * position are handed over on opening.
 */
import { UIExclude, UIShowType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { SpicesSwitchView } from './SpicesSwitchView'

/** What a hero may wear at one place. */
export class SpicesSwitchMan extends SingleUIMan<SpicesSwitchView> {
  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'bag/spices/SpicesSwitch',
      zIndex: UIZindex.Z2,
      exclude: UIExclude.E01,
      showType: UIShowType.BgBlack,
    }
  }
}
