/*
 * Fills the bag's page of treasures, on top of the shared bag page, and opens a treasure's tip as
 * seen from the bag.
 */
import type { TreasureData } from '#game/base/data/bag/items'
import { MsgCliHero } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { ItemType } from '#game/base/util/def/Type'
import { BagItemCell } from '../BagItemCell'
import { BagPageView } from '../BagPageView'
import { TreasureTipMan } from './TreasureTipMan'
import { bestFirst } from './treasures'

const FROM_BAG = 1

export class BagTreasureCell extends BagItemCell<TreasureData> {
  protected override openTip(): void {
    TreasureTipMan.getIns().open({ from: FROM_BAG, treasureData: this.data })
  }
}

export class BagTreasureView extends BagPageView<TreasureData> {
  protected get kind() {
    return ItemType.Treasure
  }

  override getHandlers(): MsgHandlers {
    // Refreshes on each treasure level-up, whichever treasure it was.
    return { ...super.getHandlers(), [MsgCliHero.TreasureLevelUp]: () => this.itemsChanged() }
  }

  protected override sorted(treasures: readonly TreasureData[]): TreasureData[] {
    // Sorts a copy, since `sort` works in place and the list handed in is readonly.
    return [...treasures].sort(bestFirst)
  }
}
