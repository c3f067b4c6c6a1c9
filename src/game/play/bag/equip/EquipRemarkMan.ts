import { UIShowType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { EquipRemarkView } from './EquipRemarkView'

/** Replaces the mark of a piece, by chance. */
export class EquipRemarkMan extends SingleUIMan<EquipRemarkView> {
  override initUIInfo(): void {
    this.uiInfo = { prefab: 'bag/equip/EquipRemark', zIndex: UIZindex.Z2, showType: UIShowType.BgBlack }
  }
}
