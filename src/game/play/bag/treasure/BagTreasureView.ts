import { ItemType } from '#game/base/util/def/Type'
import { BagPageView } from '../BagPageView'

export class BagTreasureView extends BagPageView {
  protected get kind() {
    return ItemType.Treasure
  }
}
