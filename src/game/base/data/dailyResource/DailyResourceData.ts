/*
 * Holds the record of the daily supplies and reads from it what was bought in the packs and in the
 * exchange. Both come out as maps by row id, empty until the record is there, so callers needn't
 * check for null. A new record also refreshes the red dot of the entrance.
 */
import type { ItemRecord } from '#game/base/data/bag/records'
import type { MsgSrvDailyResource } from '#game/base/msg/MsgDef'
import type { MsgBody } from '#game/base/msg/message'
import { isSet } from '#game/base/tpl/cells'
import { TplType } from '#game/base/tpl/TplType'
import { DotType } from '#game/base/util/def/DotType'
import { DotTool } from '#game/base/util/tool/DotTool'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { Game } from '#game/Game'
import type { Bought, DailyResourceRecord } from '#game/play/dailyResource/messages'

const FREE = 0

/** What the player bought of the daily supplies, and what for their score. */
export class DailyResourceData {
  private _data: DailyResourceRecord | null = null
  private score: ItemRecord | null = null

  init({ data }: MsgBody<typeof MsgSrvDailyResource.DailyResourceDataResp>): void {
    this._data = data
    this.checkRedDot()
  }

  get resourceData(): Bought {
    return this._data?.resMall?.supplyItems ?? {}
  }
  get exchangeData(): Bought {
    return this._data?.changeMall?.supplyItems ?? {}
  }

  /** What the packs give back, and the exchange takes. */
  get scoreItem(): ItemRecord {
    if (!this.score) {
      // The last row with a score cell decides, and only its first item's type and tid are kept.
      // The result is cached, even the zeros that stand in when no row has one.
      const row = Game.tpl.getInfo(TplType.DailyResource).findLast(({ backScore }) => isSet(backScore))
      const { type = 0, tid = 0 } = ItemTool.splitStr2Arr(row?.backScore)[0] ?? {}
      this.score = { type, tid }
    }
    return this.score
  }

  checkRedDot(): void {
    // A pack without an entry counts as bought 0 times. A free one with a count of 2 keeps the dot
    // on after the first purchase and not after the second.
    const free = Game.tpl
      .getInfo(TplType.DailyResource)
      .some(({ id, buyType, count }) => Number(buyType) === FREE && (this.resourceData[id]?.buyNum ?? 0) < count)
    DotTool.setDot(DotType.DailyResourceEnter, '每日资源入口', free)
  }
}
