/*
 * Registers the market window and takes in the goods lists that the server sends for its shops.
 * While a purchase from outside the window is waiting, a list goes to ShopTool first and then into
 * the shared shop data.
 */
import { MsgSrvShop } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { UIZindex } from '#game/base/ui/UIDef'
import { UIMan } from '#game/base/ui/UIMan'
import { FuncId } from '#game/base/util/def/FuncId'
import { Game } from '#game/Game'
import { ShopTool } from './ShopTool'
import type { ShopView } from './ShopView'

/** The market's shops, by what they sell. */
export const shopId = {
  shop_prop: 10,
  shop_material: 11,
  shop_hero: 12,
  shop_master: 13,
  shop_yapin: 20,
  shop_spice_you: 21,
  shop_spice_yu: 22,
  shop_spice_qin: 23,
  shop_secret: 31,
  shop_sports: 32,
  shop_weapon: 50,
  shop_treasure: 60,
  shop_wish: 80,
  shop_pill: 110,
} as const

/** The market, where things are bought with what the player earns. */
export class ShopMan extends UIMan<ShopView> {
  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'shop/Shop',
      funcId: FuncId.shop,
      zIndex: UIZindex.Z1,
      bottomBar: false,
      soundName: 'open_jishi',
    }
  }

  override getHandlers(): MsgHandlers {
    return {
      [MsgSrvShop.ShopRefRec]: body => {
        // Runs while ShopBuyId is set. openBuyPanel resets it only for a list of the awaited shop,
        // so a list of another shop passes through and the purchase keeps waiting.
        if (Game.data.shop.ShopBuyId) ShopTool.openBuyPanel(body)
        Game.data.shop.setData(body)
      },
    }
  }
}
