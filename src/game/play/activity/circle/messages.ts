import type { MsgCliActivityCircle, MsgCliValueStorage, MsgSrvActivity } from '#game/base/msg/MsgDef'
import type { ActivityBase, ActivityRecord } from '#game/play/activity/messages'
import type { RewardRequest } from '#game/play/notice/messages'

/** By the id of a row: it was claimed. */
type Claims = Record<string, boolean>

export interface MonthSignRecord extends ActivityRecord {
  /** Days signed in this run. */
  signTimes: number
  signRewardStates: Claims
  lastExtraSignTime: number
  /** What the boxes count. */
  addUpSignTimes: number
  addUpRewardStates: Claims
}

export interface TimeLimitRecord extends ActivityRecord {
  shopPO: { buyRecords: Record<string, number> }
  exchangePO: { exchangeRecords: Record<string, number> }
  materialsNum: number
}

export interface ValueStorageRecord {
  base: ActivityBase
  endTime: number
  group: number
  /** The stage that the player is at. */
  id: number
  /** In fen. */
  todayPay: number
  /** By stage, each 0 or 1. */
  rebateItemMap: Record<string, { available: number; got: number }>
}

declare module '#game/base/msg/message' {
  interface MsgBodies {
    [MsgCliActivityCircle.refreshEnter]: null
    [MsgCliValueStorage.ValueStorageUpdate]: null

    [MsgSrvActivity.ActivityMonthSignBaseRec]: { lastPayTime: number; activity: MonthSignRecord }
    [MsgSrvActivity.ActivityMonthSignReq]: { funcId: number; day: number }
    [MsgSrvActivity.ActivityMonthSignExtraReq]: { funcId: number }
    [MsgSrvActivity.ActivityMonthSignAggregateReq]: { funcId: number; tid: number }

    [MsgSrvActivity.TimeLimitBaseRec]: { activity: TimeLimitRecord }
    [MsgSrvActivity.TimeLimitExchangeReq]: { funcId: number; tid: number; num: number }
    [MsgSrvActivity.TimeLimitBuyReq]: { funcId: number; tid: number; num: number }

    /** Without a record once it is over. */
    [MsgSrvActivity.ValueStorageRec]: { rebateActivity: ValueStorageRecord | null }
    [MsgSrvActivity.ValueStorageRewardReq]: { funcId: number; tid: number }
    [MsgSrvActivity.ValueStorageRewardRec]: RewardRequest
  }
}
