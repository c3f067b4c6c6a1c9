import type { MsgSrvDailyResource } from '#game/base/msg/MsgDef'

/** Purchases of each offer in the current period; one without a record was not bought. */
export type Bought = Record<string, { buyNum: number } | undefined>

export interface DailyResourceRecord {
  resMall: { supplyItems: Bought }
  changeMall: { supplyItems: Bought }
}

declare module '#game/base/msg/message' {
  interface MsgBodies {
    [MsgSrvDailyResource.DailyResourceDataResp]: { data: DailyResourceRecord }
    [MsgSrvDailyResource.DailyResourceExchangeReq]: { itemTid: number; num: number }
    [MsgSrvDailyResource.DailyResourceBuyReq]: { itemTid: number; num: number }
  }
}
