import { ItemType } from '#game/base/util/def/Type'
import { BagPageView } from '../BagPageView'

export class BagSpicesView extends BagPageView {
  protected get kind() {
    return ItemType.Spices
  }
}
