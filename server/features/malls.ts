/*
 * Answers a request for a shop with its goods in their sort order and how many of each the role
 * has taken.
 */
import { MsgSrvShop } from '#game/base/msg/MsgDef'
import { TplType } from '#game/base/tpl/TplType'
import type { MallDetail } from '#game/play/shop/messages'
import type { ShopGoodsRow } from '#game/play/shop/rows'
import '../../content/tables/summon'
import type { Feature, Role } from '../feature'
import { rowsOf } from '../rows'
import { takenOf } from './limits'

/** What a shop sells, by its id. */
export const goodsOf = (mallId: number): ShopGoodsRow[] =>
  rowsOf(TplType.ShopGoods)
    .filter(({ shopId }) => shopId === mallId)
    .sort((a, b) => (a.sort ?? 0) - (b.sort ?? 0))

/**
 * The counts are kept by `limits` under a key made from the shop's id, such as `mall3` for shop 3;
 * whoever records a purchase must use the same key.
 */
const detailOf = (role: Role, id: number): MallDetail => ({
  id,
  itemList: goodsOf(id).map(({ id: tid }) => ({
    tid,
    uid: String(tid),
    purchaseNum: takenOf(role, `mall${id}`, tid),
    lastRefreshTime: role.createTime,
  })),
  freeTimes: 0,
  payTimes: 0,
  lastFreeRefreshTime: role.createTime,
})

/** Lists the goods of shops. */
export const malls: Feature = {
  handlers: {
    // An id that no goods belong to gives an empty list, not a refusal.
    [MsgSrvShop.ShopRefReq]: ({ role, send }, { mallId }) =>
      send(MsgSrvShop.ShopRefRec, { mallDetail: detailOf(role, mallId) }),
  },
}
