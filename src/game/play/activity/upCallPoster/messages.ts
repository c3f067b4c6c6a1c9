import type { ItemsCell } from '#game/base/data/rows/cells'
import type { MsgSrvHeroCall } from '#game/base/msg/MsgDef'
import type { TplType } from '#game/base/tpl/TplType'
import type { ActivityRecord } from '#game/play/activity/messages'

/** Gifts for the stars of a promoted hero, by the row of each star. */
export interface StarGiftRecord extends ActivityRecord {
  availableGet: Record<string, boolean>
  /** Free rewards that were claimed. */
  getRecords: number[]
  buyRecords: Record<string, number>
}

export interface HeroUpStarGiftRow {
  /** The hero at that star. */
  id: number
  cid: number
  free: ItemsCell
  gift: ItemsCell
  /** 0: without a limit. */
  count?: number | null
  /** 0 free, 1 for items, 2 for real money. */
  type: number
  pay?: number | null
  cost?: ItemsCell
  /** "scale:x:y" of the hero's picture. */
  position: string
}

export interface HeroUpShopRow {
  id: number
  cid: number
  item: ItemsCell
  count: number
  /** 0 free, 1 for items, 2 for real money. */
  type: number
  pay?: number | null
  cost?: ItemsCell
}

declare module '#game/base/msg/message' {
  interface MsgBodies {
    [MsgSrvHeroCall.HeroUpGiftBuyReq]: { funcId: number; tid: number }
    [MsgSrvHeroCall.HeroUpGiftGetFreeReq]: { funcId: number; tid: number; num: number }
    [MsgSrvHeroCall.HeroUpGiftRec]: { heroStarUpGiftActivity: StarGiftRecord }
  }
}
declare module '#game/base/tpl/rows' {
  interface TplRows {
    [TplType.heroUpStarGift]: HeroUpStarGiftRow
    [TplType.heroUpShop]: HeroUpShopRow
  }
}
