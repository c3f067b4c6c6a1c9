import { ItemType } from '#game/base/util/def/Type'
import { BagPageView } from '../BagPageView'

export class BagEquipView extends BagPageView {
  protected get kind() {
    return ItemType.Equip
  }
}
