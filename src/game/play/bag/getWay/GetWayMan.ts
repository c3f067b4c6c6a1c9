import type { ItemData } from '#game/base/data/bag/ItemData'
import { StandIn } from '#game/play/StandIn'

/** Where an item comes from. */
export class GetWayMan extends StandIn {
  toGetWay(_item: ItemData): void {
    this.open()
  }
}
