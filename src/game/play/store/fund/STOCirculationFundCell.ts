/*
 * Shows a day of the fund as a title and one reward slot, which claims the day by its row's id.
 */
import type { Label } from '#engine'
import type { ItemData } from '#game/base/data/bag/ItemData'
import type { FundState } from '#game/base/data/store/StoreSetting'
import { MsgSrvStore } from '#game/base/msg/MsgDef'
import { riseIn } from '#game/base/ui/comp/entrance'
import { ListCell } from '#game/base/ui/comp/ListCell'
import { Game } from '#game/Game'
import type { FundSlot } from './FundSlot'

export interface FundDay {
  /** The day's row. */
  tid: number
  title: string
  itemData: ItemData
  state: FundState
}

/** A day of a fund. */
export class STOCirculationFundCell extends ListCell<FundDay> {
  title!: Label
  slot!: FundSlot

  override updateData(): void {
    const { tid, title, itemData, state } = this.data
    this.title.string = title
    // The callback can be handed over in any state, because the slot keeps it only for canReceive;
    // otherwise a touch goes to the item's grid.
    this.slot.show(itemData, state, () => Game.msg.sendSrv(MsgSrvStore.CirculationFundGotAwardReq, { configId: tid }))
  }

  override appear(delay: number): void {
    riseIn(this, delay)
  }
}
