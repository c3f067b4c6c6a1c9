import { UIShowType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { EquipMarkView } from './EquipMarkView'

/** Gives a piece the mark of a camp, by chance. */
export class EquipMarkMan extends SingleUIMan<EquipMarkView> {
  override initUIInfo(): void {
    this.uiInfo = { prefab: 'bag/equip/EquipMark', zIndex: UIZindex.Z2, showType: UIShowType.BgBlack }
  }
}
