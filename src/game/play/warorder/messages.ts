import type { MsgCliWarOrder, MsgSrvWarOrder } from '#game/base/msg/MsgDef'
import type { ActivityRecord } from '#game/play/activity/messages'

export interface PassLevel {
  exp: number
  /** Levels whose free reward, and whose pass rewards, were claimed. */
  baseGot: number[]
  advanceGot: number[]
  /** 0: no pass was bought, 1: the normal one, 2: the luxury one. */
  activeType: number
  /** What was earned after the last level. */
  overFlowExp: number
  /** The box of the overflow was claimed. */
  gotBox: boolean
}

export interface PassMall {
  items: { tid: number; buyNum: number }[]
}

/** It is offered while its `activityId` is above 0. */
export interface PassRecord extends ActivityRecord {
  level: PassLevel
  mall: PassMall
}

/** Where the window's hero stands: "1:1" and "0:-40". */
export interface PassModel {
  model: string
  scale: string
  pos: string
}

declare module '#game/base/msg/message' {
  interface MsgBodies {
    [MsgSrvWarOrder.AllWarOrderResp]: { list: PassRecord[] }
    [MsgSrvWarOrder.WarOrderResp]: { data: PassRecord }
    [MsgSrvWarOrder.WarOrderLevelResp]: { level: PassLevel }
    [MsgSrvWarOrder.WarOrderBuyExpReq]: { funcId: number; num: number }
    [MsgSrvWarOrder.WarOrderGetLevelRwdReq]: { funcId: number; level: number }
    [MsgSrvWarOrder.WarOrderBatchGotReq]: { funcId: number }
    [MsgSrvWarOrder.WarOrderGetBoxReq]: { funcId: number }
    [MsgSrvWarOrder.WarOrderMallResp]: { mall: PassMall }
    [MsgSrvWarOrder.WarOrderMallBuyReq]: { funcId: number; tid: number; num: number }

    [MsgCliWarOrder.DataUpdate]: null
    [MsgCliWarOrder.LevelExpChange]: null
    [MsgCliWarOrder.ShopDataUpdate]: null
    [MsgCliWarOrder.TokenChange]: null
    [MsgCliWarOrder.ChangeModel]: PassModel
  }
}
