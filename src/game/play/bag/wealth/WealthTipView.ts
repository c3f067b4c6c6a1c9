/*
 * Hands the wealthData it is opened with to the item display inherited from ItemTipView.
 */
import type { ItemData } from '#game/base/data/bag/ItemData'
import { ItemTipView } from '../ItemTipView'

/** What a currency is for. */
export class WealthTipView extends ItemTipView<{ wealthData: ItemData }> {
  override onOpen({ wealthData }: { wealthData: ItemData }): void {
    this.showItem(wealthData)
  }
}
