import type { ItemRecord } from '#game/base/data/bag/records'
import type { MsgCliHeroCall, MsgSrvHeroCall } from '#game/base/msg/MsgDef'
import type { ActivityBase } from '#game/play/activity/messages'
import type { RewardRequest } from '#game/play/notice/messages'

/** A hero that a call brought. */
export interface Summoned {
  tid: number
  /** Its twin came along: two of it. */
  dup?: boolean
  /** Worth a page of its own. */
  focus?: boolean
}

/** By call type, as decimal text. */
export type CallStatuses = Record<string, { lastRefreshTime: number; freeTimes: number; callTimes: number }>

export interface SummonState {
  callTypeStatus: CallStatuses
  score: number
  /** Wishes and blessings of the best pool. */
  adMode: {
    heros: (number | null)[]
    /** Wishes that came true today. */
    heroMap: Record<string, number>
    /** The blessed hero, or 0. */
    certainId: number
    /** The blessing, and how much it takes; 0: none is left this month. */
    times: number
    aim: number
    /** Blessings received this month. */
    gotTimes: number
    /** The player has made wishes before. */
    wishMark: boolean
  }
  /** Calls until the sure hit, by `HeroCallMode`. */
  remainTimes: Record<string, number>
}

/** One run of a call for a hero of the week. */
export interface UpCallRecord {
  base: ActivityBase
  status: {
    /** Towards the hero, and towards any hero of five stars. */
    callUpTimes: number
    callFiveTimes: number
    /** Paid with diamonds today. */
    diamondTimes: number
    totalTimes: number
  }
  /** Rounds of 100 calls that are over. */
  round: number
  /** Boxes claimed in this round, by the calls that they ask for. */
  rewardGot: Record<string, boolean>
  /** By call type. */
  baseMap: Record<string, { status: { freeTimesHave: number } }>
}

interface Rewards {
  items: ItemRecord[]
}

declare module '#game/base/msg/message' {
  interface MsgBodies {
    [MsgSrvHeroCall.BaseDataReq]: null
    [MsgSrvHeroCall.BaseDataRec]: { data: SummonState }
    [MsgSrvHeroCall.CallReq]: { type: number }
    /** `type` is a `HeroCallMode`. */
    [MsgSrvHeroCall.CallRec]: { type: number; result: Summoned[]; reward: Rewards; fragments?: Rewards[] }
    [MsgSrvHeroCall.SuperCallBlessedHero]: { heroId: number }
    [MsgSrvHeroCall.SuperCallDesiredHeros]: { heros: (number | null)[] }
    [MsgSrvHeroCall.EtliteBuyReq]: { mallId: number; uid: string | null; count: number }
    [MsgSrvHeroCall.EtliteBuyRec]: RewardRequest
    [MsgSrvHeroCall.HeroUpHeroCallReq]: { funcId: number; type: number }
    [MsgSrvHeroCall.HeroUpHeroCallRec]: { result: Summoned[]; reward: Rewards }
    [MsgSrvHeroCall.HeroUpBaseInfoRec]: { upCallInfo: UpCallRecord }
    [MsgSrvHeroCall.HeroUpBaseInfoAllRec]: { list: UpCallRecord[] }
    [MsgSrvHeroCall.HeroUpProgressGiftReq]: { funcId: number; round: number; times: number }
    [MsgCliHeroCall.Refresh]: null
    [MsgCliHeroCall.RefreshWishList]: null
    [MsgCliHeroCall.RefreshSuperWish]: null
    [MsgCliHeroCall.RefreshEliteWish]: null
  }
}
