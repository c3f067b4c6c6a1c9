/*
 * Describes the window for choosing a hero's spirit to the UI manager: prefab, layer, black
 * background and a destroy delay of 0.
 */
import { UIShowType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { SpiritSwitchView } from './SpiritSwitchView'

/** The spirits that belong to a hero. */
export class SpiritSwitchMan extends SingleUIMan<SpiritSwitchView> {
  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'bag/spirit/SpiritSwitch',
      zIndex: UIZindex.Z2,
      showType: UIShowType.BgBlack,
      destroyDelay: 0,
    }
  }
}
