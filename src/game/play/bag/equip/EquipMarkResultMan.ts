/*
 * Registers the EquipMarkResult prefab as a window on layer Z2 with the BgBlack show type and a
 * sound of its own.
 */
import { UIShowType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { EquipMarkResultView } from './EquipMarkResultView'

/** Shows a piece with its new mark. */
export class EquipMarkResultMan extends SingleUIMan<EquipMarkResultView> {
  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'bag/equip/EquipMarkResult',
      zIndex: UIZindex.Z2,
      showType: UIShowType.BgBlack,
      soundName: 'open_gongxihuode',
    }
  }
}
