/*
 * Puts a second list beside the ordinary sources of an item, holding what quickSourcesOf finds for
 * it. The list is built on opening and again when an item count or the daily resource data
 * changes, so the amounts shown keep up.
 */
import type { ItemData } from '#game/base/data/bag/ItemData'
import { MsgCliBag, MsgSrvDailyResource } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import type { FullList } from '#game/base/ui/comp/FullList'
import { GetWayView } from './GetWayView'
import { type QuickSource, quickSourcesOf } from './quickSources'

/** The sources of an item, below what settles the need on the spot. */
export class GetWayFastView extends GetWayView {
  fastList!: FullList<QuickSource>

  override getHandlers(): MsgHandlers {
    return {
      [MsgCliBag.ItemChangeNum]: () => this.showFast(),
      [MsgSrvDailyResource.DailyResourceDataResp]: () => this.showFast(),
    }
  }

  override onOpen(item: ItemData): void {
    super.onOpen(item)
    this.showFast()
  }

  private showFast(): void {
    if (!this.item) return
    this.fastList.datas = quickSourcesOf(this.item)
    // With no quick source the whole list node is hidden, so no empty frame stays.
    this.fastList.node.active = this.fastList.datas.length > 0
  }
}
