/*
 * Lets the player choose how many of a prop to sell, from 1 up to the number held, and shows the
 * gains for that count. The item must be set before the picker starts, because showGains reads it.
 */
import type { PropData } from '#game/base/data/bag/items'
import type { ItemRecord } from '#game/base/data/bag/records'
import { MsgSrvBag } from '#game/base/msg/MsgDef'
import type { FullList } from '#game/base/ui/comp/FullList'
import type { CellItem } from '#game/base/util/grid/ItemGridCell'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { Game } from '#game/Game'
import { CountTipView } from '../CountTipView'

export class PropOneSellView extends CountTipView<{ propData: PropData }> {
  declare protected item: PropData
  /** What the player gets. */
  list!: FullList<CellItem | null>

  override onOpen({ propData }: { propData: PropData }): void {
    this.showItem(propData)
    this.picker.DataInit({ nowNum: 1, maxNum: propData.num ?? 1, callBack: this.showGains, caller: this })
  }

  private showGains(count: number): void {
    // The price is split again for each count, since numItems changes the records: 10 coins apiece
    // give 30 for three, then 20 for two.
    const gains: ItemRecord[] = ItemTool.splitStr2Arr(this.item.tpl.sell)
    ItemTool.numItems(gains, count)
    this.list.datas = gains
  }

  protected doFor(num: number): void {
    Game.msg.sendSrv(MsgSrvBag.PropSellReq, { items: [{ tid: this.item.tid, num }] })
  }
}
