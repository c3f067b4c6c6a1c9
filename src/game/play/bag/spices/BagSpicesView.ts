/*
 * Lists the player's spices on a page of the bag. The page supplies its item kind and its order to
 * the shared bag page, and redraws itself when a spice gains a level. A tap on a cell opens the
 * spice's tip.
 */
import type { SpicesData } from '#game/base/data/bag/SpicesData'
import { MsgCliHero } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { ItemType } from '#game/base/util/def/Type'
import { BagItemCell } from '../BagItemCell'
import { BagPageView } from '../BagPageView'
import { bestFirst } from './attributes'
import { SpicesTipMan } from './SpicesTipMan'

const FROM_BAG = 1

export class BagSpicesCell extends BagItemCell<SpicesData> {
  protected override openTip(): void {
    SpicesTipMan.getIns().open({ from: FROM_BAG, spicesData: this.data })
  }
}

export class BagSpicesView extends BagPageView<SpicesData> {
  protected get kind() {
    return ItemType.Spices
  }

  override getHandlers(): MsgHandlers {
    return {
      ...super.getHandlers(),
      // A level-up that names a hero is passed over, since this page answers for the bag.
      [MsgCliHero.SpicesLvUp]: ({ heroUid }) => {
        if (!heroUid) this.itemsChanged()
      },
    }
  }

  /** Materials first. */
  protected override sorted(spices: readonly SpicesData[]): SpicesData[] {
    // Materials keep the order they came in; bestFirst ranks just the others.
    const isMaterial = ({ tpl }: SpicesData) => tpl.type === 0
    return [...spices.filter(isMaterial), ...spices.filter(spice => !isMaterial(spice)).sort(bestFirst)]
  }
}
