import type { ItemRecord } from '#game/base/data/bag/records'
import type { MsgSrvAstrology } from '#game/base/msg/MsgDef'
import type { RewardRequest } from '../notice/messages'

export interface BoardSlot {
  /** Row of the ordinary prizes; of the wishes for the last slot. */
  tid: number
  reward: { items: ItemRecord[] }
  /** Since the board was dealt. */
  hasDraw: boolean
  /** The slot's group. */
  pos: number
}

export interface Board {
  /** 1 the ordinary board, 2 the advanced one. */
  mallId: number
  /** In the order of their numbers; the last one is the wish. */
  rewards: Record<string, BoardSlot>
  /** The wish power gathered. */
  wish: number
  /** In milliseconds. */
  lastFreeRefreshTime: number
  freeTimes: number
}

export interface DrawLog {
  name: string
  reward: { items: ItemRecord[] }
}

declare module '#game/base/msg/message' {
  interface MsgBodies {
    /** `type` 1 asks for a new deal. */
    [MsgSrvAstrology.ADataReq]: { mallId: number; type: number }
    [MsgSrvAstrology.ADataRec]: { data: Board; isRefresh: boolean }
    [MsgSrvAstrology.LogReq]: { mallId: number }
    [MsgSrvAstrology.LogRec]: { data: { mallId: number; logs: DrawLog[] } }
    [MsgSrvAstrology.ChooseReq]: { mallId: number; wishId: number }
    /** 1 and 2: once and ten times on the ordinary board, 3 and 4 on the other. */
    [MsgSrvAstrology.LuckyDrawDataReq]: { type: number }
    [MsgSrvAstrology.LuckyDrawDataRec]: RewardRequest & { mallId: number }
    [MsgSrvAstrology.HunJingHeChengReq]: { tid: number; dogCost: { items: ItemRecord[] } }
    [MsgSrvAstrology.HunJingHeChengRec]: RewardRequest
    [MsgSrvAstrology.AstrologyUpdateDot]: null
  }
}
