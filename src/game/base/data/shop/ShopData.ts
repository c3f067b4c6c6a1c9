import { MsgCliShop, type MsgSrvShop } from '#game/base/msg/MsgDef'
import type { MsgBody } from '#game/base/msg/message'
import { Game } from '#game/Game'
import type {} from '#game/play/shop/messages'

/** What the market remembers between its windows. */
export class ShopData {
  /** A purchase without the market's window, which waits for the shop's list; shop 0: none. Goods 0: the first. */
  ShopBuyId = 0
  goodsBuyId = 0
  /** The shop that the next opened page selects. */
  shopID: number | null = null

  setData(body: MsgBody<typeof MsgSrvShop.ShopRefRec>): void {
    Game.msg.sendCli(MsgCliShop.updateShop, body)
  }
}
