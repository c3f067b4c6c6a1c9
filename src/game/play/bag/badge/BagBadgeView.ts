import { ItemType } from '#game/base/util/def/Type'
import { BagPageView } from '../BagPageView'

export class BagBadgeView extends BagPageView {
  protected get kind() {
    return ItemType.Badge
  }
}
