import type { ItemsCell, TextCell } from '#game/base/data/rows/cells'
import type { MsgSrvFlashGift } from '#game/base/msg/MsgDef'
import type { TplType } from '#game/base/tpl/TplType'

/** A gift that this player can buy for some time; times in milliseconds, by the server. */
export interface FlashGift {
  tid: number
  purchaseNum: number
  expiredTime: number
  activeTime: number
}

export interface FlashGiftRow {
  id: number
  name: TextCell
  /** What it promises, as a rich text. */
  adv: string
  /** In percent. */
  discounts: number
  reward: ItemsCell
  count: number
  /** 1 for items, 2 for real money. */
  type: number
  cost?: ItemsCell
  pay?: number | null
  /** Opens by itself once another window opens (1) or closes (2). */
  pop: number
  funcId?: number | null
}

declare module '#game/base/msg/message' {
  interface MsgBodies {
    [MsgSrvFlashGift.FlashGiftInfoRec]: { gift: { itemMap: Record<string, FlashGift> } }
    [MsgSrvFlashGift.FlashGiftAddRec]: { tid: number }
    [MsgSrvFlashGift.FlashGiftBuyReq]: { tid: number }
  }
}
declare module '#game/base/tpl/rows' {
  interface TplRows {
    [TplType.flashGift]: FlashGiftRow
  }
}
