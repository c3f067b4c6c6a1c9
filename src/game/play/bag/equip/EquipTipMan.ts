import { UIShowType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { EquipTipView } from './EquipTipView'

/** Tells about a piece of equipment, and leads to all that can be done with it. */
export class EquipTipMan extends SingleUIMan<EquipTipView> {
  override initUIInfo(): void {
    this.uiInfo = { prefab: 'bag/equip/EquipTip', zIndex: UIZindex.Z2, showType: UIShowType.BgBlack }
  }
}
