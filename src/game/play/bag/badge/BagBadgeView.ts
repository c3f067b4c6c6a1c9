/*
 * Feeds the bag's badge page and opens the tip of a single badge. The page gives its base class
 * the item kind, the sort order and the messages that count as a change, while the cell passes its
 * own badge on to the tip window.
 */
import type { BadgeData } from '#game/base/data/bag/BadgeData'
import { MsgCliHero } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { ItemType } from '#game/base/util/def/Type'
import { BagItemCell } from '../BagItemCell'
import { BagPageView } from '../BagPageView'
import { BadgeTipMan } from './BadgeTipMan'
import { sortBadges } from './sorting'

const FROM_BAG = 1

export class BagBadgeView extends BagPageView<BadgeData> {
  protected get kind() {
    return ItemType.Badge
  }

  override getHandlers(): MsgHandlers {
    // One arrow function serves the three messages below; it keeps `this` and ignores the message
    // body.
    const changed = () => this.itemsChanged()
    return {
      ...super.getHandlers(),
      [MsgCliHero.BadgeLockChange]: changed,
      [MsgCliHero.BadgeBreakthrough]: changed,
      [MsgCliHero.BadgeLevelUp]: changed,
    }
  }

  protected override sorted(badges: readonly BadgeData[]) {
    return sortBadges(badges)
  }
}

export class BagBadgeCell extends BagItemCell<BadgeData> {
  protected override openTip(): void {
    BadgeTipMan.getIns().open({ badgeData: this.data, from: FROM_BAG })
  }
}
