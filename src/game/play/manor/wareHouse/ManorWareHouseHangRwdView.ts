/*
 * Shows one warehouse payment, first how long it had gathered and then its items. Both come from
 * the message passed to onOpen.
 */
import type { Label } from '#engine'
import type { ItemRecord } from '#game/base/data/bag/records'
import type { List } from '#game/base/ui/comp/List'
import type { ListAutoCenter } from '#game/base/ui/comp/ListAutoCenter'
import { UIView } from '#game/base/ui/UIView'
import { TimeTool } from '#game/base/util/tool/TimeTool'
import type { WarehousePay } from '../messages'

const MINUTE = 60000

/** What the warehouse held, and for how long it had gathered. */
export class ManorWareHouseHangRwdView extends UIView<WarehousePay> {
  labTime!: Label
  list!: List<ItemRecord>
  center!: ListAutoCenter

  override onOpen({ times, reward }: WarehousePay): void {
    // `times` counts minutes and the formatter takes milliseconds: 90 becomes 5400000.
    this.labTime.string = TimeTool.getCdTimeStrByMs(times * MINUTE)
    this.center.updateLength(reward.items.length)
    // A copy, so that the list doesn't hold the message's own array.
    this.list.datas = [...reward.items]
    this.list.appearCell(0.1)
  }
}
