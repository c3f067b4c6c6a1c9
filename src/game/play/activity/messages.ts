import type { MsgSrvActivity, MsgSrvStore } from '#game/base/msg/MsgDef'

/** What every timed activity's record begins with. */
export interface ActivityBase {
  /** The activity is found by this. */
  funcId: number
  /** Row of its own table of configurations. */
  configTid: number
  /** One run of it. */
  activityId: number
  /** In milliseconds, by the server's clock. */
  startTime: number
  endTime: number
}

export interface ActivityRecord {
  base: ActivityBase
}

/** Limited goods, for as long as an activity runs. */
export interface ShopActivityRecord extends ActivityRecord {
  /** How many were bought, by the goods' row. */
  buyRecords: Record<string, number>
}

declare module '#game/base/msg/message' {
  interface MsgBodies {
    [MsgSrvStore.ActivityClose]: { funcIds: number[] }
    /** Every activity whose goals are tasks. */
    [MsgSrvActivity.ActivityInfoRec]: { list: ActivityRecord[] }
    [MsgSrvActivity.NorShopActivityBaseRec]: { activity: ShopActivityRecord }
    [MsgSrvActivity.NorShopActivityBuyReq]: { funcId: number; tid: number; num: number }
    /** Every activity that ranks players. */
    [MsgSrvActivity.NorRankActivityBaseRec]: { list: ActivityRecord[] }
  }
}
