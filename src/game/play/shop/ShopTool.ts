/*
 * Judges whether goods can be bought, and leads a purchase made without the market's window.
 * BuyGoods leaves its wish in the shared shop data and asks for the shop's list; ShopMan hands the
 * answer to openBuyPanel, which picks the goods, checks their state and ends in the purchase
 * window, the ways to get the currency, or a toast.
 */
import type { ItemRecord } from '#game/base/data/bag/records'
import { MsgSrvShop } from '#game/base/msg/MsgDef'
import type { MsgBody } from '#game/base/msg/message'
import { GoodsState, goodsState } from '#game/base/rules/market'
import { TplType } from '#game/base/tpl/TplType'
import { ownedOf } from '#game/base/util/cell/costs'
import { FuncId } from '#game/base/util/def/FuncId'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import { GetWayMan } from '#game/play/bag/getWay/GetWayMan'
import { GoumaiMan } from './Goumai/GoumaiMan'
import type { MallGoods } from './messages'
import type { ShopGoodsRow } from './rows'

/**
 * Stands twice in the table below, because states 6 and 7 are refused with the same words.
 */
const SOLD_OUT = 903019
/** Why something can't be bought, by its state. */
const refusals: readonly (number | null)[] = [null, 903002, 903003, 903004, 903005, 903006, SOLD_OUT, SOLD_OUT, null]

export interface GoodsInfo {
  state: GoodsState
  GoodsTpl: ShopGoodsRow
  /** The price and the goods. */
  Ziyuan: ItemRecord
  Con: ItemRecord
  /** What a refusal says, by state. */
  texts: string[]
}

export class ShopTool {
  /**
   * The state comes from the table row, the customer's standing and the purchases so far. The row
   * must exist, as its cost and goods are read without a check.
   */
  static getGoodsInfor({ tid, purchaseNum }: MallGoods): GoodsInfo {
    const { server, player, guild } = Game.data
    const GoodsTpl = Game.tpl.getInfo(TplType.ShopGoods, tid)!
    const customer = { openDay: server.openDay, vip: player.vip, guildLevel: guild.level, level: player.level }
    return {
      state: goodsState(GoodsTpl, customer, purchaseNum),
      GoodsTpl,
      Ziyuan: ItemTool.parseItemStr(String(GoodsTpl.cost)),
      Con: ItemTool.parseItemStr(String(GoodsTpl.goods)),
      texts: refusals.map(id => (id ? LangTool.getStr(id) : '')),
    }
  }

  static getGoods(tid: number, list: readonly MallGoods[]): MallGoods | null {
    return list.find(goods => goods.tid === tid) ?? null
  }

  /** How often the player could pay a price. */
  static affordable(price: ItemRecord): number {
    // Rounds down to whole purchases: 250 owned at a price of 100 gives 2. A price of 0 counts as
    // 1, which avoids dividing by zero.
    return Math.floor(ownedOf(price) / (price.num || 1))
  }

  /** Sells something without the market's window: its first goods, or those of a row. */
  static BuyGoods(shopId: number, goodsId = 0): void {
    const { shop } = Game.data
    shop.ShopBuyId = shopId
    // 0 stands for the first goods of the list that comes back.
    shop.goodsBuyId = goodsId
    Game.msg.sendSrv(MsgSrvShop.ShopRefReq, { mallId: shopId, refreshType: 0 })
  }

  /** The list for `BuyGoods` has come. */
  static openBuyPanel({ mallDetail: { id, itemList } }: MsgBody<typeof MsgSrvShop.ShopRefRec>): void {
    const { shop } = Game.data
    const { ShopBuyId: shopID, goodsBuyId } = shop
    if (id !== shopID) return
    // Both are reset before anything opens, so that the next list of this shop doesn't bring up
    // the panel again.
    shop.ShopBuyId = shop.goodsBuyId = 0
    const mall = goodsBuyId ? ShopTool.getGoods(goodsBuyId, itemList) : itemList[0]
    const info = mall && ShopTool.getGoodsInfor(mall)
    // The toast has three cases: goods in another state say why, an id that a filled list lacks
    // asks to check it, and an empty list says that nothing is sold.
    if (info?.state === GoodsState.OnSale) ShopTool.askCount(mall!, shopID, info.Ziyuan)
    else
      Game.play.notice.showToast({
        text: info ? info.texts[info.state]! : itemList.length ? '请检查商品ID的正确性!' : '此商店没有商品出售!',
      })
  }

  private static askCount(mall: MallGoods, shopID: number, price: ItemRecord): void {
    // Someone who can't pay for even one is shown where to get the currency instead.
    if (ShopTool.affordable(price) > 0) GoumaiMan.getIns().open({ funId: FuncId.shop, data: { mall, shopID } })
    else GetWayMan.getIns().open(ItemTool.getData({ ...price, num: 1 }))
  }
}
