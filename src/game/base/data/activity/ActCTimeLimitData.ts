import { TplType } from '#game/base/tpl/TplType'
import { FuncId } from '#game/base/util/def/FuncId'
import { TimeTool } from '#game/base/util/tool/TimeTool'
import { Game } from '#game/Game'
import type { TimeLimitRecord } from '#game/play/activity/circle/messages'
import { SingleActivity } from './records'

const GiftType = { Free: 1, Items: 2, Money: 3 } as const
/** In the column `refresh` of the gifts. */
export const DAILY = 1

/** A material that drops for some days, and what it can be exchanged for. */
export class ActCTimeLimitData extends SingleActivity<TimeLimitRecord> {
  protected readonly funcId = FuncId.TimeLimit

  init({ activity }: { activity: TimeLimitRecord }): void {
    this.data = activity
  }

  getConfigId(): number | null {
    return this.getActivity()?.base.configTid ?? null
  }

  /** Only while it runs. */
  get row() {
    return Game.tpl.getInfo(TplType.timeLimitBase, this.getConfigId()!)!
  }

  getGroup(): number {
    return this.row.group
  }

  /** Less than nothing once the material doesn't drop any more. */
  getDropLeftTime(): number {
    const record = this.getActivity()
    if (!record) return 0
    return record.base.startTime + this.row.day * TimeTool.ONEDAYMILLISECONDS - Game.data.server.nowTime
  }

  getExchangeLeftTime(): number {
    const record = this.getActivity()
    return record ? record.base.endTime - Game.data.server.nowTime : 0
  }

  /** Free gifts that are left: 1 for each of the day, 2 for each of the whole time. */
  getFreeGet(): number[] {
    const record = this.getActivity()
    if (!record) return []
    const { buyRecords } = record.shopPO
    return Game.tpl
      .getInfo(TplType.timeLimitGift, null, { group: this.getGroup(), type: GiftType.Free })
      .filter(({ id, count }) => (buyRecords[id] ?? 0) < count)
      .map(({ refresh }) => (refresh === DAILY ? 1 : 2))
  }
}
