/*
 * Fills the bag's page of spirits, on top of the shared bag page, and opens a spirit's tip as seen
 * from the bag.
 */
import type { SpiritData } from '#game/base/data/bag/items'
import { MsgCliHero } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { ItemType } from '#game/base/util/def/Type'
import { BagItemCell } from '../BagItemCell'
import { BagPageView } from '../BagPageView'
import { SpiritTipMan } from './SpiritTipMan'
import { bestFirst } from './spirits'

const FROM_BAG = 1

export class BagSpiritCell extends BagItemCell<SpiritData> {
  protected override openTip(): void {
    SpiritTipMan.getIns().open({ from: FROM_BAG, spiritData: this.data })
  }
}

export class BagSpiritView extends BagPageView<SpiritData> {
  protected get kind() {
    return ItemType.Spirit
  }

  override getHandlers(): MsgHandlers {
    return {
      ...super.getHandlers(),
      [MsgCliHero.SpiritLevelUp]: ({ heroUid }) => {
        // A level-up that names a hero leaves the page alone; only one without a wearer refreshes
        // it.
        if (!heroUid) this.itemsChanged()
      },
    }
  }

  protected override sorted(spirits: readonly SpiritData[]): SpiritData[] {
    // Sorts a copy, since `sort` works in place and the list handed in is readonly.
    return [...spirits].sort(bestFirst)
  }
}
