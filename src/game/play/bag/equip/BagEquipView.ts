/*
 * Shows the equipment page of the bag: it picks the item kind, orders the pieces and renews the
 * list when one is improved. Tapping a cell opens the piece's tip, marked as coming from the bag.
 */
import type { EquipData } from '#game/base/data/bag/items'
import { MsgCliHero } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { ItemType } from '#game/base/util/def/Type'
import { BagItemCell } from '../BagItemCell'
import { BagPageView } from '../BagPageView'
import { EquipTipMan } from './EquipTipMan'

const FROM_BAG = 1

export class BagEquipView extends BagPageView<EquipData> {
  protected get kind() {
    return ItemType.Equip
  }

  override getHandlers(): MsgHandlers {
    // A message that names a hero concerns a worn piece, so the page does not redraw for it.
    const improved = ({ heroUid }: { heroUid?: string }) => {
      if (!heroUid) this.itemsChanged()
    }
    return {
      ...super.getHandlers(),
      [MsgCliHero.EquipLevelUp]: improved,
      [MsgCliHero.EquipGradeUp]: improved,
      [MsgCliHero.EquipMark]: improved,
      [MsgCliHero.EquipRemark]: improved,
    }
  }

  /** The best first, then by slot and job. */
  protected override sorted(equips: readonly EquipData[]) {
    // Quality and id run downwards, type and job upwards; a later key counts when all earlier ones
    // are equal.
    return [...equips].sort(
      ({ tpl: a }, { tpl: b }) => b.quality - a.quality || a.type - b.type || a.job - b.job || b.id - a.id,
    )
  }
}

export class BagEquipCell extends BagItemCell<EquipData> {
  protected override openTip(): void {
    EquipTipMan.getIns().open({ equipData: this.data, from: FROM_BAG })
  }
}
