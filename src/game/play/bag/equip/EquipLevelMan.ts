import { UIShowType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { EquipLevelView } from './EquipLevelView'

/** Feeds a piece with others, and with props, to raise its level. */
export class EquipLevelMan extends SingleUIMan<EquipLevelView> {
  override initUIInfo(): void {
    this.uiInfo = { prefab: 'bag/equip/EquipLevel', zIndex: UIZindex.Z2, showType: UIShowType.BgBlack }
  }
}
