/*
 * Describes the store's records as the server sends them and ties each message to the type of its
 * body. The records come first, and the block at the end adds them to MsgBodies, so handlers and
 * senders are checked against them. In the maps a missing id reads as undefined, which readers
 * must treat like "not yet".
 */
import type { MsgSrvStore } from '#game/base/msg/MsgDef'
import type { ActivityBase } from '#game/play/activity/messages'
import type { RewardRequest } from '#game/play/notice/messages'

/** By the id of a row. */
export type Flags = Record<string, boolean | undefined>

export interface MonthCard {
  active: boolean
  /** In milliseconds. */
  lastGetTime: number
  /**
   * The month card page subtracts the server's present time from it to get the time left.
   */
  endTime: number
  /** What the purchase brings is multiplied by it; 0: not. */
  activeRewardCount: number
}

/** Both are server times in milliseconds; an `expiredTime` of 0 is never. */
export interface Privilege {
  expiredTime: number
  remindTime: number
}

export interface DisposableFund {
  /** Bought. */
  active: boolean
  finished: boolean
  /**
   * Normal and advanced rewards have a map each, so a flag in one says nothing about the same id
   * in the other.
   */
  normalGotMap: Flags
  advanceGotMap: Flags
}

export interface CirculationFund {
  /** Its row; 0: none now. */
  tid: number
  active: boolean
  curDay: number
  gotMap: Flags
}

export interface Supply {
  supplyTId: number
  active: boolean
  /** 0: never ends. */
  endTime: number
  /**
   * An id may be missing here, so a reader needs a default for buyNum.
   */
  supplyItems: Record<string, { buyNum: number } | undefined>
}

export interface FirstPayLevel {
  active: boolean
  loginDays: number
  gotMap: Flags
}

export interface CoincatDraws {
  freeTimes: number
  payTimes: number
  nextRefreshTime: number
}

export interface CoincatRecord {
  /**
   * Draws are kept per id, unlike the counters below, which stand once for the whole record.
   */
  items: Record<string, CoincatDraws | undefined>
  todayNum: number
  /** Draws in all, and rounds of the bar that are over. */
  times: number
  turn: number
  gotMap: Flags
}

export interface CoincatDrawn {
  id: number
  free: boolean
  scale: number
  num: number
}

export interface HeroCheapRecord {
  base: ActivityBase
  freeGift: boolean
  /** Bought gifts. */
  map: Flags
  wishFragID: number
}

/**
 * This merges into the interface of the message module instead of replacing it. A key that is
 * declared elsewhere too must have the same type there, or the program doesn't compile.
 */
declare module '#game/base/msg/message' {
  interface MsgBodies {
    [MsgSrvStore.VipDataRec]: { data: { dailyRewardGots: Flags; giftMap: Record<string, unknown> } }
    [MsgSrvStore.ReceiveVipDailyRewardReq]: { vip: number }
    [MsgSrvStore.BuyVipPriviegeGiftReq]: { vip: number }
    [MsgSrvStore.FirstPayInfoRec]: { payNum: number; levels: Record<string, FirstPayLevel | undefined> }
    [MsgSrvStore.FirstPayGetRawardReq]: { tid: number }
    [MsgSrvStore.DisposableFundRec]: { fundMap: Record<string, DisposableFund | undefined> }
    [MsgSrvStore.DisposableFundGotAwardReq]: { itemTid: number }
    [MsgSrvStore.DisposableFundGotAdvanceAwardReq]: { itemTid: number }
    /**
     * Here tid is the fund itself, whereas the two requests for a single reward name the reward by
     * itemTid.
     */
    [MsgSrvStore.DisposableFundGotAdvanceAwardAllReq]: { tid: number }
    /**
     * Carries the fields of a reward notice as well as the id of the reward that was taken.
     */
    [MsgSrvStore.DisposableFundGotAwardRec]: RewardRequest & { itemTid: number }
    [MsgSrvStore.CirculationFundRec]: CirculationFund
    [MsgSrvStore.CirculationFundGotAwardReq]: { configId: number }
    [MsgSrvStore.SpreeInfoRec]: { activeSupplies: Record<string, Supply> }
    [MsgSrvStore.SpreeBuyReq]: { itemTid: number; num: number }
    [MsgSrvStore.StoreInfoRec]: { tokenExchangeRecords: Record<string, unknown> }
    [MsgSrvStore.StoreBuReq]: { configId: number }
    [MsgSrvStore.MonthInfoRec]: { monthCardMap: Record<string, MonthCard | undefined> }
    /**
     * The id of the card's row, the same that keys monthCardMap.
     */
    [MsgSrvStore.MonthAwardReq]: { tid: number }
    [MsgSrvStore.privilegeReq]: { tid: number }
    [MsgSrvStore.privilegeRec]: { privilege: { itemMap: Record<string, Privilege | undefined> } }
    [MsgSrvStore.CoincatBaseInfoRec]: { data: CoincatRecord }
    [MsgSrvStore.CoincatReq]: { tid: number }
    [MsgSrvStore.CoincatProgressReq]: { tid: number }
    [MsgSrvStore.CoincatRecordRec]: { records: CoincatDrawn[] }
    [MsgSrvStore.CoincatResultRec]: RewardRequest
    /**
     * Its counterpart HeroCheapGetFree is sent without a body and so has no entry in this list.
     */
    [MsgSrvStore.HeroCheapRec]: { data: HeroCheapRecord }
    /**
     * The chooser sends the fragment's id as wishID, not the id of the hero it shows in its place.
     */
    [MsgSrvStore.HeroCheapSetHero]: { wishID: number }
  }
}
