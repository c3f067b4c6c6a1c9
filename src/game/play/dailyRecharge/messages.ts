import type { ItemsCell } from '#game/base/data/rows/cells'
import type { MsgSrvDailyRecharge } from '#game/base/msg/MsgDef'
import type { TplType } from '#game/base/tpl/TplType'
import type { ActivityBase } from '#game/play/activity/messages'

export interface DailyRechargeRecord {
  base: ActivityBase
  /** Real money of today, in fen. */
  paySum: number
  /** Today's tiers, and which were claimed. */
  gotMap: Record<string, boolean>
}

/** A tier; `num` in fen, `showValue` in yuan. */
export interface DailyRechargeRow {
  id: number
  num: number
  rwd: ItemsCell
  showValue: number
}

declare module '#game/base/msg/message' {
  interface MsgBodies {
    [MsgSrvDailyRecharge.DailyRechargeInfoRes]: { info: DailyRechargeRecord }
    [MsgSrvDailyRecharge.DailyRechargeGetReq]: { funcId: number; tid: number }
  }
}
declare module '#game/base/tpl/rows' {
  interface TplRows {
    [TplType.DailyRecharge]: DailyRechargeRow
  }
}
