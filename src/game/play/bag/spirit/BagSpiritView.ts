import { ItemType } from '#game/base/util/def/Type'
import { BagPageView } from '../BagPageView'

export class BagSpiritView extends BagPageView {
  protected get kind() {
    return ItemType.Spirit
  }
}
