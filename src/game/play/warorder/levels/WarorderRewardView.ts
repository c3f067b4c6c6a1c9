/*
 * Shows everything the pass can bring, free rewards in one list and paid ones in the other,
 * whatever the player has reached or claimed. Opening merges the rewards of all levels into one
 * pile for each item and puts those of the luxury charge, marked, before the paid ones.
 */
import type { Node } from '#engine'
import type { ItemRecord } from '#game/base/data/bag/records'
import { TplType } from '#game/base/tpl/TplType'
import type { FullList } from '#game/base/ui/comp/FullList'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import { ItemGridCell } from '#game/base/util/grid/ItemGridCell'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { Game } from '#game/Game'
import { mergedItems } from './steps'

export interface OverviewItem {
  itemData: ItemRecord
  /** Only the luxury pass brings it. */
  advance: boolean
}

export class WarorderAdRewardCell extends ItemGridCell<OverviewItem> {
  mark!: Node

  override updateData(): void {
    super.updateData()
    // The lists may hold null entries, which get no mark.
    this.mark.active = !!this.data?.advance
  }
}

/** All that the pass can bring. */
export class WarorderRewardView extends UIView {
  btnClose!: Node
  baseList!: FullList<OverviewItem | null>
  passList!: FullList<OverviewItem | null>

  override getActions(): ClickActions {
    return [[this.btnClose, () => this.emitClose()]]
  }

  override onOpen(): void {
    const { levelRows, row } = Game.data.warOrder
    const luxury = row?.adPayId ? Game.tpl.getInfo(TplType.WarOrderCharge, row.adPayId)?.rwd : null
    const entry = (advance: boolean) => (itemData: ItemRecord) => ({ itemData, advance })
    this.baseList.datas = mergedItems(levelRows.map(({ baseRwd }) => baseRwd)).map(entry(false))
    // The luxury rewards aren't merged with the rest, so an item found in both appears twice, once
    // with the mark and once without.
    this.passList.datas = [
      ...ItemTool.splitStr2Arr(luxury).map(entry(true)),
      ...mergedItems(levelRows.map(({ adReward }) => adReward)).map(entry(false)),
    ]
  }
}
