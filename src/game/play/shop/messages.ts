import type { MsgCliShop, MsgSrvShop } from '#game/base/msg/MsgDef'

/** Something that a shop of the market sells to this player. */
export interface MallGoods {
  /** Row of the goods, and this shop's own id of it. */
  tid: number
  uid: string
  /** In the current period. */
  purchaseNum: number
  /** In milliseconds. */
  lastRefreshTime: number
}

export interface MallDetail {
  id: number
  itemList: MallGoods[]
  freeTimes: number
  payTimes: number
  lastFreeRefreshTime: number
}

declare module '#game/base/msg/message' {
  interface MsgBodies {
    /** `refreshType` 0 asks for the list, 1 for other goods. */
    [MsgSrvShop.ShopRefReq]: { mallId: number; refreshType: number }
    [MsgSrvShop.ShopRefRec]: { mallDetail: MallDetail }
    [MsgSrvShop.ShopRwfPur]: { mallId: number; uid: string; count: number }
    [MsgCliShop.updateShop]: { mallDetail: MallDetail }
    /** The shop that the player looks at. */
    [MsgCliShop.tabChange]: number
  }
}
