/*
 * Holds the record of the recharge event until the activity closes, and tells the client about
 * both changes.
 */
import { MsgCliDailyRecharge, type MsgSrvStore } from '#game/base/msg/MsgDef'
import type { MsgBody } from '#game/base/msg/message'
import { FuncId } from '#game/base/util/def/FuncId'
import { Game } from '#game/Game'
import type { DailyRechargeRecord } from '#game/play/dailyRecharge/messages'

/** Rewards for what was paid today. */
export class DailyRechargeData {
  data: DailyRechargeRecord | null = null

  update(info: DailyRechargeRecord): void {
    this.data = info
    Game.msg.sendCli(MsgCliDailyRecharge.Update)
  }

  actClose({ funcIds }: MsgBody<typeof MsgSrvStore.ActivityClose>): void {
    // One message can close several activities, so others are ignored here.
    if (!funcIds.includes(FuncId.DailyRecharge)) return
    this.data = null
    Game.msg.sendCli(MsgCliDailyRecharge.Close)
  }

  actIsOpen(): boolean {
    return !!this.data?.base.activityId
  }

  todayAllGot(): boolean {
    // Without a record, or with an empty map, this is true, because every holds for an empty list.
    return Object.values(this.data?.gotMap ?? {}).every(Boolean)
  }
}
